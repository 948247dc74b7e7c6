/**
 * How cached comments follow what people write, change and take away. `about` and `id` name what they
 * are about.
 */
import type { Comment, LiveMessage } from '@/models/records';

import type { Page } from './pagedList';
import { addRecord, findRecord, patchRecord, patchRecords, withFields } from './patchCache';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

/** Where comments are: in pages of their own, and on every cached copy of what they are about. */
const places = {
  recipe: { pages: queryKeys.recipeComments, list: 'recipe_comments', count: 'comments_length' },
  review: { pages: queryKeys.reviewComments, list: 'review_comments', count: 'comments_length' },
  live_streaming: { pages: queryKeys.livestreamChat, list: 'comments', count: 'comments_count' },
} as const;
type Places = typeof places;

/** What can be commented on. */
export type Commented = keyof Places;

type Said = Comment | LiveMessage;
type Carrier = { [K in Commented as Places[K]['list']]?: Said[] | null } & {
  [K in Commented as Places[K]['count']]?: number;
};

/** Changes the comments that copies carry, unless `change` gives null, and adds to their count. */
function patchCopies(
  about: Commented,
  id: number,
  added: number,
  change: (comments: Said[]) => Said[] | null
) {
  const { list, count } = places[about];
  patchRecord(about, id, (record) => {
    const copy: Carrier = record;
    const comments = change(copy[list] ?? []);
    if (!comments) return record;
    const fields = { [list]: comments, [count]: Math.max(0, (copy[count] ?? 0) + added) };
    return withFields(copy, fields) as typeof record;
  });
}

/** The comments that the cache holds, wherever it does; nothing where it holds none of them. */
export function knownComments(about: Commented, id: number): Said[] | undefined {
  const { pages, list } = places[about];
  const loaded = queryClient.getQueryData<{ pages: Page<Said>[] }>([pages, id]);
  const copy: Carrier | undefined = findRecord(about, id);
  if (!loaded && !copy?.[list]) return undefined;
  return [...(loaded?.pages.flatMap(({ data }) => data) ?? []), ...(copy?.[list] ?? [])];
}

/** However often a comment is told, it is added once. */
export function addComment(about: Commented, id: number, comment: Said) {
  addRecord([places[about].pages, id], comment, 'last');
  patchCopies(about, id, 1, (comments) =>
    comments.some((other) => other.id === comment.id) ? null : [...comments, comment]
  );
}

export const changeComment = (about: Commented, id: number, comment: Comment) =>
  patchComment(about, id, comment.id, comment);

export const removeComment = (about: Commented, id: number, commentId: number) =>
  patchComment(about, id, commentId, null);

/** A copy may carry only some of its comments, but counts them all. */
function patchComment(about: Commented, id: number, commentId: number, changed: Comment | null) {
  const change = (comment: Said) =>
    comment.id === commentId ? changed && withFields(comment, changed) : comment;
  patchRecords([places[about].pages, id], change);
  patchCopies(about, id, changed ? 0 : -1, (comments) =>
    comments.map(change).filter((comment) => comment !== null)
  );
}
