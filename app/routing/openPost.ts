import type { Post } from '@/models/records';
import { kindOf, type PostKind } from '@/utils/postKind';

import { push } from './navigate';
import type { RouteName } from './routes';

/** The page of each kind. */
export const postPages = {
  cookingStory: 'Cooking Story',
  question: 'Question',
  recommendation: 'Recommendation',
} as const satisfies Record<PostKind, RouteName>;

/** Shows a post with its comments. */
export const openPost = (post: Pick<Post, 'id' | 'type'>) =>
  push(postPages[kindOf(post)], { id: post.id });

const forms: Record<PostKind, (submissionData: Post) => void> = {
  cookingStory: (submissionData) => push('Submission Form', { submissionData, formType: 'UPDATE' }),
  question: (submissionData) => push('Question Submission', { submissionData }),
  recommendation: (submissionData) => push('Recommendation Submission', { submissionData }),
};

/** Opens a post in its form, to edit it. */
export const editPost = (post: Post) => forms[kindOf(post)](post);
