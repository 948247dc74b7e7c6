/*
 * Fills RecipeHead with a row of reactions and price, followed by the publisher. Each piece
 * appears only if the recipe has the data for it, and the row is dropped when it would have
 * neither reactions nor a price.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { ReactionIcons } from '@/components/reactions/ReactionIcons';
import { recipeReactions } from '@/components/reactions/reactionKinds';
import { RecipeHead } from '@/components/recipe/RecipeHead';
import { priceRange } from '@/config/constants';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { colors, fonts } from '@/theme';
import { getRecipePublisherImage } from '@/utils/recipePictures';

import { Publisher } from './Publisher';

/** The head of a published recipe, with what others think of it. */
export function RecipeOverview({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const { id, price, publisher } = recipe;
  // A recipe without a list of reactions counts as one with none, so the length checks below hold.
  const reactions = recipe.recipe_likes ?? [];
  // Boolean(price) matters: a price of 0 would otherwise be the value of the condition, and React
  // Native can't render a bare number outside a Text. The lookup in priceRange also happens for a
  // truthy price only.
  return (
    <RecipeHead recipe={recipe}>
      {(reactions.length > 0 || Boolean(price)) && (
        <View style={styles.row}>
          {reactions.length > 0 && (
            <View style={styles.reactions} testID="recipe_reactions">
              <ReactionIcons kinds={recipeReactions} reactions={reactions} />
              <Text style={styles.count}>
                {recipe.likes} {t('general:GENERAL_PEOPLE_LIKED')}
              </Text>
            </View>
          )}
          {price ? <Text style={styles.price}>{priceRange[price].count}</Text> : null}
        </View>
      )}
      {publisher && (
        <Publisher
          publisher={publisher}
          publisherImage={getRecipePublisherImage(recipe)}
          recipeId={id}
        />
      )}
    </RecipeHead>
  );
}

/**
 * The automatic left margin keeps the price at the right edge, with or without reactions beside
 * it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  reactions: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  count: { color: colors.gray_2 },
  price: { marginLeft: 'auto', color: colors.gray_2, fontFamily: fonts.lato.bold, fontSize: 16 },
});
