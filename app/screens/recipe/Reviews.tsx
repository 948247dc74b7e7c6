import { StyleSheet, View } from 'react-native';

import { Section } from '@/components/recipe/Section';
import { useTranslation } from '@/i18n';
import type { Post } from '@/models/records';

import { RecipeReviewCard } from './RecipeReviewCard';

/** The cooking stories about the recipe that have something to say, the best liked first. */
export function Reviews({ reviews }: { reviews: readonly Post[] }) {
  const { t } = useTranslation();
  const stories = reviews
    .filter(({ comment }) => comment)
    .sort((one, other) => other.likes - one.likes);
  return (
    <Section title={t('recipe:RECIPE_COOKING_STORIES')}>
      <View style={styles.stories}>
        {stories.map((review) => (
          <RecipeReviewCard key={review.id} review={review} />
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  stories: { gap: 12 },
});
