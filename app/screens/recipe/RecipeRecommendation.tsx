/*
 * Shows a titled, horizontal row of recommended recipes, with placeholders while they load. It
 * takes no props, so the selection comes entirely from useRecommendedRecipes and not from the
 * recipe on the page. A press on a card opens that recipe and passes on where the press came from.
 */
import { StyleSheet, View } from 'react-native';

import { Section } from '@/components/recipe/Section';
import { TilePlaceholders } from '@/components/states/Placeholders';
import { RecipeCard } from '@/components/tiles/RecipeCard';
import { TileRow } from '@/components/tiles/TileRow';
import { useRecommendedRecipes } from '@/hooks/api/recipes';
import { useTranslation } from '@/i18n';
import { openRecipe } from '@/routing/openRecipe';
import { styling } from '@/theme';
import { getRecipeThumbnail } from '@/utils/recipePictures';

/** Recipes that suit what the reader eats. */
export function RecipeRecommendation() {
  const { t } = useTranslation();
  const { data: recipes, isLoading } = useRecommendedRecipes();
  // The section and its title are there from the start and just the strip's content is swapped, so
  // the heading doesn't appear late.
  return (
    <Section title={t('recipe:RECIPE_YOU_MIGHT_ALSO_LIKE')}>
      <View style={styles.strip}>
        {isLoading ? (
          <TilePlaceholders isRow />
        ) : (
          <TileRow
            data={recipes}
            renderTile={(recipe) => (
              <RecipeCard
                id={recipe.id}
                image={getRecipeThumbnail(recipe)}
                name={recipe.recipename}
                onPress={(id) => openRecipe(id, 'Recipe', 'Recipe Recommendation')}
                showPlayIcon={Boolean(recipe.video || recipe.recipe_video_link)}
                width={styling.horizontalRecipeCard.width}
              />
            )}
          />
        )}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -styling.margin }, // scrolls from edge to edge
});
