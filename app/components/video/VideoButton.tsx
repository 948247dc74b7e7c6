/*
 * Wraps the icon button for use over a film, with the colour and the icon set fixed and the label
 * translated.
 */
import type { ComponentProps } from 'react';

import type { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { useTranslation, type TextKey } from '@/i18n';
import { colors } from '@/theme';

interface VideoButtonProps {
  /**
   * Takes the names of the material set from the icon's props, so others don't compile.
   */
  icon: Extract<ComponentProps<typeof Icon>, { set: 'material' }>['name'];
  /**
   * A key, not the text itself.
   */
  label: TextKey;
  size?: number;
  onPress: () => void;
}

/** A white symbol over a film. */
export function VideoButton({ icon, label, size = 25, onPress }: VideoButtonProps) {
  const { t } = useTranslation();
  return (
    <IconButton
      color={colors.white}
      icon={{ set: 'material', name: icon }}
      label={t(label)}
      onPress={onPress}
      size={size}
    />
  );
}
