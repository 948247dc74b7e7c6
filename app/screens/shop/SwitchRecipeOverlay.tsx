/*
 * Offers the carts that the open web page can change to, in a sheet with a button for browsing the
 * shop below them. The candidates are filtered out of the whole of My List with each render, so
 * the sheet follows changes to the entries. It keeps no state: choosing, browsing and closing are
 * all reported to the caller.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { CloseButton } from '@/components/controls/CloseButton';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import type { MyListEntry } from '@/models/records';
import { colors, radii, styling, textStyles } from '@/theme';
import { getRecipeThumbnail } from '@/utils/recipePictures';

import { BrowseShopButton } from './BrowseShopButton';
import { isShoppable, opensOutside, type ShoppableRecipe } from './sections';

interface SwitchRecipeOverlayProps {
  entries: MyListEntry[];
  isVisible: boolean;
  onClose: () => void;
  /**
   * Choosing a recipe doesn't close the sheet by itself; the caller has to do that in this
   * callback, as `CartPage` does.
   */
  onSwitchRecipe: (recipe: ShoppableRecipe) => void;
  onBrowseShop: () => void;
}

/** The other recipes whose carts open in the app. */
export function SwitchRecipeOverlay({
  entries,
  isVisible,
  onClose,
  onSwitchRecipe,
  onBrowseShop,
}: SwitchRecipeOverlayProps) {
  // The order matters: `isShoppable` drops recipes without a vendor and narrows the type, and
  // `opensOutside` would throw on a null vendor. Of four entries, one with status 1, one without a
  // cart address, one from vendor 2 and one with status 0 and a cart from vendor 1, only the last
  // remains.
  const recipes = entries
    .filter(({ status }) => status === 0)
    .map(({ recipe }) => recipe)
    .filter(isShoppable)
    .filter(({ vendor }) => !opensOutside(vendor));
  // With no recipes left the sheet still shows its title and the button to the shop, so it is
  // never a dead end.
  return (
    <BottomSheet isVisible={isVisible} onClose={onClose} onRequestClose={onClose}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          Switch Between Recipes
        </Text>
        <CloseButton edge="right" onPress={onClose} size={20} />
      </View>
      <ScrollView style={styles.list}>
        {recipes.map((recipe) => (
          <View key={recipe.id} style={styles.row}>
            <Picture source={getRecipeThumbnail(recipe)} style={styles.picture} />
            <Text numberOfLines={2} style={styles.name}>
              {recipe.recipename}
            </Text>
            <Button
              onPress={() => onSwitchRecipe(recipe)}
              style={[styles.button, { backgroundColor: recipe.vendor.button_color }]}
              title="Shop Ingredients"
              titleStyle={styles.buttonText}
            />
          </View>
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <BrowseShopButton onPress={onBrowseShop} />
        <Text style={styles.saved}>Your cart is saved</Text>
      </View>
    </BottomSheet>
  );
}

/**
 * The list doesn't grow but may shrink: the sheet is as high as its rows need, and once space runs
 * out the rows scroll while the header and the footer stay in view.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingHorizontal: styling.margin,
  },
  title: textStyles.title,
  list: { flexGrow: 0, flexShrink: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingVertical: 8,
    paddingHorizontal: styling.margin,
  },
  picture: { width: 50, height: 50, borderRadius: radii.card },
  name: { ...textStyles.text, flex: 1 },
  button: { minHeight: styling.touch, paddingHorizontal: 12 },
  buttonText: textStyles.text,
  footer: { alignItems: 'center', gap: 6, paddingVertical: 16 },
  saved: { ...textStyles.small, color: colors.gray_11 },
});
