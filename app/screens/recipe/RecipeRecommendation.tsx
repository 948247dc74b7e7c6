import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';

import { PAGE_MARGIN, Section } from '@/components/recipe/Section';
import { RecipeCard } from '@/components/tiles/RecipeCard';
import { useRecommendedRecipes } from '@/hooks/api/recipes';
import { useTranslation } from '@/i18n';
import { openRecipe } from '@/routing/openRecipe';
import { colors } from '@/theme';
import { getRecipeThumbnail } from '@/utils/recipePictures';

/** Recipes that suit what the reader eats. */
export function RecipeRecommendation() {
  const { t } = useTranslation();
  const { data: recipes, isLoading } = useRecommendedRecipes();
  return (
    <Section title={t('recipe:RECIPE_YOU_MIGHT_ALSO_LIKE')}>
      {isLoading && <ActivityIndicator color={colors.red_1} size="large" style={styles.spinner} />}
      <ScrollView
        contentContainerStyle={styles.tiles}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}>
        {recipes.map((recipe) => (
          <RecipeCard
            id={recipe.id}
            image={getRecipeThumbnail(recipe)}
            key={recipe.id}
            name={recipe.recipename}
            onPress={(id) => openRecipe(id, 'Recipe', 'Recipe Recommendation')}
            showPlayIcon={Boolean(recipe.video || recipe.recipe_video_link)}
          />
        ))}
      </ScrollView>
    </Section>
  );
}

const styles = StyleSheet.create({
  spinner: { padding: 40 },
  strip: { marginHorizontal: -PAGE_MARGIN }, // scrolls from edge to edge
  tiles: { gap: 14, paddingHorizontal: PAGE_MARGIN },
});
