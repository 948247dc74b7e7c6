/*
 * Renders the page that stands in for the recipe list: a centred call to action, a box about
 * shoppable recipes with a "Learn More" link, and two bare section titles. Nothing is fetched
 * here; the caller decides when the page appears and what the shop button does. The only state is
 * whether the education popup is showing, and the link and the popup's close handler both change
 * it through the same function.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';

import { EducationPopup } from '@/components/banners/EducationPopup';
import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { IMAGES } from '@/config/images';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { colors, radii, styling, textStyles } from '@/theme';

import { BrowseShopButton } from './BrowseShopButton';
import { SectionTitle } from './SectionTitle';

/** My List before anything is on it: what it is for, and the way to fill it. */
export function EmptyRecipes({ onPress }: { onPress: () => void }) {
  // One function serves for opening and closing: the link and the popup both receive it, so the
  // popup keeps no visibility of its own.
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.middle}>
        <Text role="heading" style={styles.title}>
          Your List is empty!
        </Text>
        <Text style={styles.text}>Browse shop to add Recipes</Text>
        <BrowseShopButton onPress={onPress} />
      </View>
      <View style={styles.box}>
        <View style={styles.line}>
          <Image contentFit="contain" source={IMAGES.ICONS.NEW} style={styles.badge} />
          <Text role="heading" style={styles.heading}>
            Shoppable Recipes
          </Text>
        </View>
        <Text style={styles.text}>Choose convenience, shop ingredients via Vemora app.</Text>
        <View style={styles.line}>
          <Image
            contentFit="contain"
            contentPosition="left"
            source={IMAGES.LOGO.VEMORA.LABEL_SQUARE}
            style={styles.logo}
          />
          <Button
            onPress={onToggleVisibility}
            title="Learn More"
            titleStyle={styles.more}
            variant="link"
          />
        </View>
      </View>
      <SectionTitle>Non-Shoppable Recipes</SectionTitle>
      <View style={styles.divider} />
      <SectionTitle>Shop Again</SectionTitle>
      <EducationPopup isVisible={isVisible} onClose={onToggleVisibility} />
    </ScrollView>
  );
}

/**
 * `flexGrow` on both `page` and `middle` lets the call to action take the height that the box and
 * the titles leave over, so it sits centred on a tall screen. On a short one `minHeight` keeps it
 * at 220 and the page scrolls instead. `flex: 1` on `heading` makes the words give way, not the
 * badge.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 24, backgroundColor: colors.white },
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 220,
    padding: styling.margin,
  },
  title: textStyles.heading,
  text: { ...textStyles.reading, color: colors.gray_2 },
  box: {
    gap: 8,
    marginHorizontal: styling.margin,
    padding: 16,
    borderRadius: radii.panel,
    backgroundColor: colors.white_6,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  badge: { width: 40, height: 24 },
  heading: { ...textStyles.title, flex: 1 },
  logo: { width: 110, height: 28 },
  more: { color: colors.green_12 },
  divider: { height: 1, marginHorizontal: styling.margin, backgroundColor: colors.gray_7 },
});
