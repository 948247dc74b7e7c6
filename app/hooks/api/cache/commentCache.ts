/**
 * Keeps cached comments up to date when people write, edit or delete them. `about` and `id` say
 * what a comment is about.
 */
import type { Comment, LiveMessage, Post, Recipe } from '@/models/records';

import type { Page } from './page';
import {
  addRecord,
  findRecord,
  isRemoved,
  patchRecord,
  patchRecords,
  removeRecord,
  withFields,
} from './patchCache';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

/**
 * Comments are cached twice: in pages of their own, and inside every cached copy of what they are
 * about.
 */
const cachedAs = {
  recipe: {
    name: queryKeys.recipeComments,
    newest: 'last',
    list: 'recipe_comments',
    count: 'comments_length',
  },
  review: {
    name: queryKeys.reviewComments,
    newest: 'last',
    list: 'review_comments',
    count: 'comments_length',
  },
  live_streaming: {
    name: queryKeys.livestreamChat,
    newest: 'first',
    list: 'comments',
    count: 'comments_count',
  },
} as const;
type CachedAs = typeof cachedAs;

/** What can be commented on. */
export type Commented = keyof CachedAs;

type Said = Comment | LiveMessage;
type Carrier = { [K in Commented as CachedAs[K]['list']]?: Said[] | null } & {
  [K in Commented as CachedAs[K]['count']]?: number;
};

/**
 * Changes the comments inside cached copies, and their count; `change` returns null to leave a copy
 * alone. `added` changes the count of a copy that doesn't hold all of its comments.
 */
function patchCopies(
  about: Commented,
  id: number,
  added: number,
  change: (comments: Said[]) => Said[] | null
) {
  const { list, count } = cachedAs[about];
  patchRecord(about, id, (record) => {
    const copy: Carrier = record;
    const before = copy[list] ?? [];
    const comments = change(before);
    if (!comments) return record;
    const total = copy[count] ?? 0;
    const fields = {
      [list]: comments,
      [count]: total > before.length ? total + added : comments.length,
    };
    return withFields(copy, fields) as typeof record;
  });
}

/** All cached comments, wherever they are; undefined where some may be missing. */
export function knownComments(about: 'recipe' | 'review', id: number): Comment[] | undefined {
  const { name, list, count } = cachedAs[about];
  const loaded = queryClient.getQueryData<{ pages: Page<Comment>[] }>([name, id])?.pages;
  const copy: Partial<Recipe & Post> | undefined = findRecord(about, id);
  const carried = copy?.[list];
  const hasAll = loaded && !loaded.at(-1)?.nextPage;
  const carriesAll = carried && carried.length >= (copy?.[count] ?? 0);
  if (!hasAll && !carriesAll) return undefined;
  return [...(loaded?.flatMap(({ data }) => data) ?? []), ...(carried ?? [])];
}

/** Adds a comment once, however often the server announces it. */
export function addComment(about: Commented, id: number, comment: Said) {
  const { name, newest } = cachedAs[about];
  if (isRemoved([name, id], comment)) return;
  addRecord([name, id], comment, newest);
  patchCopies(about, id, 1, (comments) =>
    comments.some((other) => other.id === comment.id) ? null : [...comments, comment]
  );
}

export function changeComment(about: Commented, id: number, changed: Comment) {
  const change = (comment: Said) =>
    comment.id === changed.id ? withFields(comment, changed) : comment;
  patchRecords([cachedAs[about].name, id], change);
  patchCopies(about, id, 0, (comments) => comments.map(change));
}

export function removeComment(about: Commented, id: number, commentId: number) {
  removeRecord([cachedAs[about].name, id], commentId);
  patchCopies(about, id, -1, (comments) => comments.filter((comment) => comment.id !== commentId));
}
