/*
 * Renders an arrow button at the left edge that runs the caller's onPress, or the action of
 * useGoBack without one.
 */
import type { ComponentProps } from 'react';

import { IconButton } from '@/components/controls/IconButton';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation } from '@/i18n';

/**
 * Only the look is open to callers. It is spread first, so the edge, icon, label and testID set
 * after it can't be overridden.
 */
interface BackIconProps extends Pick<
  ComponentProps<typeof IconButton>,
  'color' | 'size' | 'isLoading'
> {
  onPress?: () => void;
}

/** The back button of screens that render their own header. */
export function BackIcon({ onPress, size = 30, ...look }: BackIconProps) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  return (
    <IconButton
      {...look}
      edge="left"
      icon={{ set: 'material', name: 'arrow-back-ios-new' }}
      label={t('general:GENERAL_BACK')}
      onPress={onPress ?? goBack}
      size={size}
      testID="back_btn"
    />
  );
}
