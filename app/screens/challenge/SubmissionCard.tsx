import { RecipeTile } from '@/components/tiles/RecipeTile';
import { ReviewCard } from '@/components/tiles/ReviewCard';
import type { Submission } from '@/models/records';
import { openRecipe } from '@/routing/openRecipe';

/** A recipe or cooking story that takes part in a challenge. */
export const SubmissionCard = ({ submission }: { submission: Submission }) =>
  submission.submissionType === 'recipe' ? (
    <RecipeTile
      onPress={(id) => openRecipe(id, 'Challenge', 'Challenge')}
      rank={submission.rank}
      recipe={submission}
      showTotalTime={false}
    />
  ) : (
    <ReviewCard post={submission} rank={submission.rank} />
  );
