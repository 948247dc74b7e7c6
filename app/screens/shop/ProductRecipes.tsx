/*
 * Draws a product's recipes as a grid of picture tiles under a ruled heading. It holds no state:
 * the recipes come from the caller, and a tap hands the tile's recipe id back through
 * `onPressRecipe`, so what opens is decided there.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import type { RecipeRef } from '@/models/records';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';
import { getRecipeThumbnail } from '@/utils/recipePictures';

interface ProductRecipesProps {
  recipes: readonly RecipeRef[];
  onPressRecipe: (id: number) => void;
}

/** Recipes with a product. Renders nothing if there are none. */
export function ProductRecipes({ recipes, onPressRecipe }: ProductRecipesProps) {
  // Without this return the heading and its rules would stand above an empty grid. `recipes` must
  // be an array, as undefined would throw here.
  if (recipes.length === 0) return null;
  return (
    <View>
      <View style={styles.heading}>
        <View style={styles.rule} />
        <Text role="heading" style={styles.title}>
          Recipes you can make
        </Text>
        <View style={styles.rule} />
      </View>
      <View style={styles.grid}>
        {recipes.map((recipe) => (
          <Touchable key={recipe.id} onPress={() => onPressRecipe(recipe.id)} style={styles.tile}>
            <Picture source={getRecipeThumbnail(recipe)} style={StyleSheet.absoluteFill} />
            <View style={styles.ground}>
              <Text numberOfLines={2} style={styles.name}>
                {recipe.recipename}
              </Text>
            </View>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * Two tiles of 48% fill a row and `space-between` turns the remaining 4% into the gutter; a third
 * tile wraps and stays on the left. Inside a tile the picture fills the box, `flex-end` drops the
 * name to the bottom, and `overflow` clips both to the rounded corners.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  rule: { width: 24, height: 1, backgroundColor: colors.gray_11 },
  title: { ...textStyles.text, fontFamily: fonts.lato.bold, textTransform: 'uppercase' },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: styling.gap,
    padding: styling.margin,
  },
  tile: {
    justifyContent: 'flex-end',
    width: '48%',
    height: 200,
    borderRadius: radii.card,
    overflow: 'hidden',
  },
  // Not of the text itself: browsers would show half of a third line in its padding.
  ground: { padding: 10, backgroundColor: colors.black + hexAlpha[60] },
  name: { ...textStyles.text, color: colors.white, fontFamily: fonts.lato.bold },
});
