import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

import { Icon } from './Icon';
import { Touchable } from './Touchable';

interface CloseButtonProps {
  onPress: () => void;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The cross that closes what lies above a screen. */
export function CloseButton({
  onPress,
  color = colors.black,
  size = 24,
  style,
  testID,
}: CloseButtonProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      aria-label={t('general:GENERAL_CLOSE')}
      hitSlop={12}
      onPress={onPress}
      style={style}
      testID={testID}>
      <Icon set="material" name="close" color={color} size={size} />
    </Touchable>
  );
}
