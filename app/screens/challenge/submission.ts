import type { Submission } from '@/models/records';
import { openPost } from '@/routing/openPost';
import { openRecipe } from '@/routing/openRecipe';
import { previewOf } from '@/utils/postPhotos';
import { getRecipeThumbnail } from '@/utils/recipePictures';

/** The picture that stands for what was entered in a challenge. */
export const pictureOfSubmission = (entry: Submission) =>
  entry.submissionType === 'recipe' ? getRecipeThumbnail(entry) : previewOf(entry);

/** The page's name is for analytics. */
export function openSubmission(entry: Submission, page: string) {
  if (entry.submissionType === 'recipe') openRecipe(entry.id, page, page);
  else openPost(entry);
}
