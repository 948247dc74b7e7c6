/*
 * Presets IconButton with a cross and a translated label; callers pass the rest, such as
 * `onPress`, while the type leaves out both presets.
 */
import type { ComponentProps } from 'react';

import { useTranslation } from '@/i18n';

import { IconButton } from './IconButton';

type CloseButtonProps = Omit<ComponentProps<typeof IconButton>, 'icon' | 'label'>;

/** The cross that closes what lies above a screen. */
export function CloseButton(props: CloseButtonProps) {
  const { t } = useTranslation();
  return (
    <IconButton
      icon={{ set: 'material', name: 'close' }}
      label={t('general:GENERAL_CLOSE')}
      {...props}
    />
  );
}
