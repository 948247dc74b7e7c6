import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SearchBar } from '@/components/search/SearchBar';
import { colors, styling } from '@/theme';

export const HEADER_HEIGHT = 56;
const TURNS_WHITE_AT = 100; // points scrolled

/** The search bar above the page. It lies on the banner, and on white once the page is scrolled. */
export function CookHeader({ scrolled }: { scrolled: Animated.Value }) {
  const insets = useSafeAreaInsets();
  const opacity = scrolled.interpolate({
    inputRange: [0, TURNS_WHITE_AT],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View style={[styles.header, { height: HEADER_HEIGHT + insets.top, paddingTop: insets.top }]}>
      <Animated.View style={[styles.ground, { opacity }]} />
      <SearchBar containerStyle={styles.search} isOnPicture />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, right: 0, left: 0, justifyContent: 'center' },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  search: { marginHorizontal: styling.margin },
});
