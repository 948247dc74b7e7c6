import type { ComponentProps } from 'react';

import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation, type TextKey } from '@/i18n';
import { colors } from '@/theme';

interface VideoButtonProps {
  icon: Extract<ComponentProps<typeof Icon>, { set: 'material' }>['name'];
  label: TextKey;
  size?: number;
  onPress: () => void;
}

/** A white symbol over a film. */
export function VideoButton({ icon, label, size = 25, onPress }: VideoButtonProps) {
  const { t } = useTranslation();
  return (
    <Touchable aria-label={t(label)} hitSlop={8} onPress={onPress}>
      <Icon set="material" name={icon} color={colors.white} size={size} />
    </Touchable>
  );
}
