import { cookingStoryType } from '@/config/constants';
import type { Post } from '@/models/records';

import { push } from './navigate';

/** Shows a cooking story, a question or a tip with its comments. */
export function openPost({ id, type }: Pick<Post, 'id' | 'type'>) {
  if (type === cookingStoryType.question) push('Question', { id });
  else if (type === cookingStoryType.recommendation) push('Recommendation', { id });
  else push('Cooking Story', { id });
}

/** Opens the form that it was written with. */
export function editPost(post: Post) {
  const page = { submissionData: post };
  if (post.type === cookingStoryType.question) push('Question Submission', page);
  else if (post.type === cookingStoryType.recommendation) push('Recommendation Submission', page);
  else push('Submission Form', { ...page, formType: 'UPDATE' });
}
