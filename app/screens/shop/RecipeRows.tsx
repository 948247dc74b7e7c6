/*
 * Draws the two kinds of row for a recipe on My List: one with just a delete button, and one with
 * a button to the grocer and a sheet of further actions. Both leave the picture and the words to
 * `RecipeLine`, which opens the recipe itself and sets the row's own button beside the touch area,
 * so that pressing the button doesn't open the recipe too. Deleting, marking as bought and going
 * to the grocer are callbacks; a row itself tracks only its sheet and the preparation of a share.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { ActionSheet } from '@/components/overlay/ActionSheet';
import { shopUrl } from '@/config/addresses';
import { useSystemShare } from '@/hooks/useSystemShare';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { openRecipe } from '@/routing/openRecipe';
import { getDeeplinkParamsRecipe } from '@/routing/shareLinks';
import { colors, fonts, radii, styling, textStyles } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';
import { getRecipeThumbnail } from '@/utils/recipePictures';

import { combineIngredientNames, type ShoppableRecipe as ShoppableRecord } from './sections';

/** A recipe on My List that no grocer has a cart for. */
export function NonShoppableRecipe({ recipe, onDelete }: { recipe: Recipe; onDelete: () => void }) {
  const { t } = useTranslation();
  // The label includes the recipe's name, since a screen reader would otherwise announce the same
  // words for every row. `RecipeLine` and `styles` are constants from further down, which works
  // because they are read on rendering, after the whole module has run.
  return (
    <View style={styles.row}>
      <RecipeLine recipe={recipe}>
        <IconButton
          color={colors.gray_13}
          edge="right"
          icon={{ set: 'fontAwesome', name: 'trash' }}
          label={`${t('general:GENERAL_DELETE')}: ${recipe.recipename}`}
          onPress={onDelete}
        />
      </RecipeLine>
    </View>
  );
}

interface ShoppableRecipeProps {
  /**
   * The narrowed type guarantees a cart address and a vendor, so the row reads the vendor's colour
   * and logos without a null check. A plain `Recipe` has to pass `isShoppable` first. The import
   * is renamed because this component has the type's name.
   */
  recipe: ShoppableRecord;
  isBought: boolean;
  onPressGrocery: () => void;
  onBought: () => void;
  onDelete: () => void;
}

/** One whose cart waits at a grocer. */
export function ShoppableRecipe({
  recipe,
  isBought,
  onPressGrocery,
  onBought,
  onDelete,
}: ShoppableRecipeProps) {
  const { t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // The shared link gets the same thumbnail that the row shows. `isPreparing` goes to the button
  // that opens the sheet, so the row still shows progress once the sheet is gone.
  const { onShare, isPreparing } = useSystemShare(
    getDeeplinkParamsRecipe(recipe, getRecipeThumbnail(recipe)),
    `Nice recipe from Vemora ${recipe.recipename}`
  );
  const { vendor } = recipe;
  // The logo's address is `shopUrl` and `button_logo` joined as they are, with no slash put
  // between them. The sheet offers sharing, 'Bought' and deletion, in this order; with `isBought`
  // the spread adds an empty array, which leaves two options and no gap.
  return (
    <View style={styles.row}>
      <RecipeLine recipe={recipe}>
        <IconButton
          color={colors.gray_13}
          edge="right"
          icon={{ set: 'material', name: 'more-horiz' }}
          isLoading={isPreparing}
          label={`${t('general:GENERAL_MORE')}: ${recipe.recipename}`}
          onPress={onToggleVisibility}
        />
      </RecipeLine>
      <Touchable
        onPress={onPressGrocery}
        style={[styles.grocer, { backgroundColor: vendor.button_color }]}>
        <Text style={styles.grocerText}>Shop Ingredients Via</Text>
        <Image
          accessibilityLabel={vendor.name}
          contentFit="contain"
          source={shopUrl + vendor.button_logo}
          style={styles.grocerLogo}
        />
      </Touchable>
      <ActionSheet
        isVisible={isVisible}
        onClose={onToggleVisibility}
        options={[
          { label: t('general:GENERAL_SHARE'), onPress: onShare },
          ...(isBought ? [] : [{ label: 'Bought', onPress: onBought }]),
          { label: t('general:GENERAL_DELETE'), onPress: onDelete, isWarning: true },
        ]}
      />
    </View>
  );
}

/** The picture and the words open the recipe; `children` stand behind them. */
const RecipeLine = ({ recipe, children }: { recipe: Recipe; children: ReactNode }) => (
  <View style={styles.line}>
    <Touchable onPress={() => openRecipe(recipe.id, 'Shop', 'My List')} style={styles.recipe}>
      <Picture
        source={namedTransformation(getRecipeThumbnail(recipe), 'n_image_list_thumbnail').uri}
        style={styles.picture}
      />
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.name}>
          {recipe.recipename}
        </Text>
        <Text numberOfLines={1} style={styles.ingredients}>
          {combineIngredientNames(recipe.ingredients)}
        </Text>
      </View>
    </Touchable>
    {children}
  </View>
);

/**
 * `flex: 1` on both `recipe` and `words` gives the text the width that the picture and the
 * trailing button leave over. Without it a long name could push the button out of the row instead
 * of being cut after its second line.
 */
const styles = StyleSheet.create({
  row: {
    gap: 10,
    marginHorizontal: styling.margin,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  recipe: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: styling.gap },
  picture: { width: 72, height: 72, borderRadius: radii.card },
  words: { flex: 1, gap: 2 },
  name: { ...textStyles.reading, fontFamily: fonts.lato.bold, color: colors.black_1 },
  ingredients: { ...textStyles.text, color: colors.gray_11 },
  grocer: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 8,
    minHeight: styling.touch,
    paddingHorizontal: 16,
    borderRadius: radii.round,
  },
  grocerText: { ...textStyles.text, fontFamily: fonts.lato.bold, color: colors.white },
  grocerLogo: { width: 84, height: 22 },
});
