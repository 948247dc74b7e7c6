/*
 * Draws an icon and one line of text inside a touchable whose press calls go('Search'); nothing
 * can be typed here and no state is kept.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { colors, hexAlpha, radii } from '@/theme';

interface SearchBarProps {
  /**
   * Goes to the outer touchable after its own style, so it can override that one but not the look
   * of the inner bar.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Switches the foreground to white and the bar to a translucent dark fill; the two have to
   * change together to stay readable.
   */
  isOnPicture?: boolean;
}

/** Looks like a search field and opens the search screen. */
export function SearchBar({ containerStyle, isOnPicture = false }: SearchBarProps) {
  const { t } = useTranslation();
  const color = isOnPicture ? colors.white : colors.gray_2;
  return (
    <Touchable onPress={() => go('Search')} style={[styles.touch, containerStyle]}>
      <View style={[styles.bar, isOnPicture && styles.dark]}>
        <Icon color={color} name="search" set="material" size={18} />
        <Text numberOfLines={1} style={[styles.text, { color }]}>
          {t('search:SEARCH_VEMORA')}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The touchable centres the bar, whose height is fixed at 36, so a taller container gives a larger
 * press area without stretching the bar.
 */
const styles = StyleSheet.create({
  touch: { justifyContent: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: radii.card,
    backgroundColor: colors.white_7,
  },
  dark: { backgroundColor: colors.black + hexAlpha[60] },
  text: { flexShrink: 1 },
});
