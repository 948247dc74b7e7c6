/** How cached comments follow what people write, change and take away. */
import type { Comment, LiveMessage } from '@/models/records';

import { addRecord, patchRecord, patchRecords, withFields } from './patchCache';
import { queryKeys } from './queryKeys';

/** Where comments are: in pages of their own, and on every cached copy of what they are about. */
const places = {
  recipe: { pages: queryKeys.recipeComments, list: 'recipe_comments', count: 'comments_length' },
  review: { pages: queryKeys.reviewComments, list: 'review_comments', count: 'comments_length' },
  live_streaming: { pages: queryKeys.livestreamChat, list: 'comments', count: 'comments_count' },
} as const;
type Places = typeof places;
type Kind = keyof Places;

type Said = Comment | LiveMessage;
type Commented = { [K in Kind as Places[K]['list']]?: Said[] | null } & {
  [K in Kind as Places[K]['count']]?: number;
};

/** Changes the comments that copies carry, unless `change` gives null, and adds to their count. */
function patchCopies(
  kind: Kind,
  id: number,
  added: number,
  change: (comments: Said[]) => Said[] | null
) {
  const { list, count } = places[kind];
  patchRecord(kind, id, (record) => {
    const about: Commented = record;
    const comments = change(about[list] ?? []);
    if (!comments) return record;
    const fields = { [list]: comments, [count]: Math.max(0, (about[count] ?? 0) + added) };
    return withFields(about, fields) as typeof record;
  });
}

/** However often a comment is told, it is added once. */
function add(kind: Kind, id: number, comment: Said) {
  addRecord([places[kind].pages, id], comment, 'last');
  patchCopies(kind, id, 1, (comments) =>
    comments.some((other) => other.id === comment.id) ? null : [...comments, comment]
  );
}

/** Changes one comment, or takes it away. A copy may carry only some of its comments, but counts them all. */
function patchComment(kind: Kind, id: number, commentId: number, changed: Comment | null) {
  const change = (comment: Said) => (comment.id === commentId ? changed : comment);
  patchRecords([places[kind].pages, id], change);
  patchCopies(kind, id, changed ? 0 : -1, (comments) =>
    comments.map(change).filter((comment) => comment !== null)
  );
}

export const addRecipeCommentCache = (recipeId: number, comment: Comment) =>
  add('recipe', recipeId, comment);
export const addReviewCommentCache = (postId: number, comment: Comment) =>
  add('review', postId, comment);
export const addLivestreamCommentCache = (message: LiveMessage) =>
  add('live_streaming', message.live_streaming_id, message);

export const updateRecipeComments = (comment: Comment, recipeId: number) =>
  patchComment('recipe', recipeId, comment.id, comment);
export const updateReviewComments = (comment: Comment, postId: number) =>
  patchComment('review', postId, comment.id, comment);

export const onDeleteRecipeCommentCache = (commentId: number, recipeId: number) =>
  patchComment('recipe', recipeId, commentId, null);
export const onDeleteReviewCommentCache = (commentId: number, postId: number) =>
  patchComment('review', postId, commentId, null);
export const onDeleteLivestreamCommentCache = (messageId: number, livestreamId: number) =>
  patchComment('live_streaming', livestreamId, messageId, null);
