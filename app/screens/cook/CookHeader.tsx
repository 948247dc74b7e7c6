import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { colors, hexAlpha, radii, styling, textStyles } from '@/theme';

export const HEADER_HEIGHT = 56;
const TURNS_WHITE_AT = 100; // points scrolled

/** The way to the search, above the page: on the banner at first, then on white. */
export function CookHeader({ scrolled }: { scrolled: Animated.Value }) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const opacity = scrolled.interpolate({
    inputRange: [0, TURNS_WHITE_AT],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View style={[styles.header, { height: HEADER_HEIGHT + insets.top, paddingTop: insets.top }]}>
      <Animated.View style={[styles.ground, { opacity }]} />
      <Touchable onPress={() => go('Search')} style={styles.touch}>
        <View style={styles.bar}>
          <Icon color={colors.white} name="search" set="material" size={18} />
          <Text style={styles.text}>{t('search:SEARCH_VEMORA')}</Text>
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, right: 0, left: 0, justifyContent: 'center' },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  touch: { justifyContent: 'center', marginHorizontal: styling.margin },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: radii.card,
    backgroundColor: colors.black + hexAlpha[50],
  },
  text: { ...textStyles.text, color: colors.white },
});
