/*
 * Lists a recipe's cooking stories, leaving out those without a comment, and logs each one that is
 * opened.
 */
import { StyleSheet, View } from 'react-native';

import { Section } from '@/components/recipe/Section';
import { ReviewBoxCard } from '@/components/tiles/ReviewBoxCard';
import { useTranslation } from '@/i18n';
import type { Post } from '@/models/records';
import { logAnalytics } from '@/services/analytics';

/** The cooking stories about the recipe that have something to say, the best liked first. */
export function Reviews({ reviews }: { reviews: readonly Post[] }) {
  const { t } = useTranslation();
  // The filter returns a new array, so the sort leaves the reviews prop untouched. Likes of 2, 9
  // and 5 come out as 9, 5, 2.
  const stories = reviews
    .filter(({ comment }) => comment)
    .sort((one, other) => other.likes - one.likes);
  // RecipePage checks just that there are reviews; this covers the case where none has a comment,
  // which would leave a title over nothing.
  if (stories.length === 0) return null;
  return (
    <Section title={t('recipe:RECIPE_COOKING_STORIES')}>
      <View style={styles.stories}>
        {stories.map((review) => (
          <ReviewBoxCard
            key={review.id}
            onOpen={() =>
              logAnalytics('vm_review_clicked', {
                review: review.id,
                from: 'Recipe',
                section: 'Recipe',
              })
            }
            post={review}
          />
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  stories: { gap: 12 },
});
