import { RecipeCard } from '@/components/tiles/RecipeCard';
import { useReviewLikeQuery } from '@/hooks/api/posts';
import { useRecipeLikeQuery } from '@/hooks/api/recipeActions';
import type { Submission } from '@/models/records';

import { openSubmission, pictureOfSubmission } from './submission';

/** A recipe or cooking story that takes part in a challenge. */
export function SubmissionCard({ submission }: { submission: Submission }) {
  const { onLikeRecipe } = useRecipeLikeQuery();
  const { onLike } = useReviewLikeQuery();
  const shared = {
    id: submission.id,
    image: pictureOfSubmission(submission),
    onPress: () => openSubmission(submission, 'Challenge'),
    rank: submission.rank,
    showLike: true,
  };
  return submission.submissionType === 'recipe' ? (
    <RecipeCard
      {...shared}
      liked={Boolean(submission.is_liked)}
      likes={submission.likes + submission.saved}
      name={submission.recipename}
      onLike={(id, type) => void onLikeRecipe({ id, type })}
      showPlayIcon={Boolean(submission.video)}
    />
  ) : (
    <RecipeCard
      {...shared}
      liked={Boolean(submission.liked)}
      likes={submission.likes}
      name={submission.title}
      onLike={(id, type) => void onLike({ id, type })}
    />
  );
}
