/** Posts from the server (cooking stories, questions and tips), and what the user does to them. */
import { useQuery } from '@tanstack/react-query';

import {
  deleteReview,
  getOneReview,
  reportReview,
  toggleReviewLike,
  toggleReviewSave,
} from '@/api/posts';
import { useTranslation } from '@/i18n';
import type { Post } from '@/models/records';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { retryUntilGone } from '@/services/retryUntilGone';

import { useUserAction } from '../useUserAction';
import { isDeleted, isMissing } from './cache/isMissing';
import { type Like, type Mark, setMark, toggleReaction } from './cache/marks';
import { findRecord, patchRecord } from './cache/patchCache';
import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { useStaleTime } from './cache/staleTime';

interface PostQuery {
  id: number | string; // links bring text
  initialData?: Post | undefined;
}

/**
 * One post. A cached copy from a list shows until it has loaded, and stays if it can't be loaded.
 */
export function useReviewDataQuery({ id, initialData }: PostQuery) {
  // '12' and 12 would be two cache entries, since keys are compared by their JSON.
  const postId = Number(id);
  const query = useQuery({
    queryKey: [queryKeys.review, postId],
    queryFn: async () => (await getOneReview(postId)).data,
    // A function, so the lists aren't searched again on every render once the entry holds data.
    initialData: () => initialData ?? findRecord('review', postId),
    initialDataUpdatedAt: 0, // stale at once, so the post is still fetched
    staleTime: useStaleTime(),
  });
  return { data: query.data, isMissing: isMissing(query), isFetching: query.isFetching };
}

/**
 * A like comes with a number, `likes`, that has to change along with the flag. The bookmark below
 * has no `count`.
 */
const reaction: Mark<'review'> = {
  kind: 'review',
  field: 'liked',
  count: 'likes',
  toggle: (id, type) => toggleReviewLike({ review_id: id, type }),
  read: getOneReview,
};

const bookmark: Mark<'review'> = {
  kind: 'review',
  field: 'is_saved',
  toggle: (id) => toggleReviewSave({ review_id: id }),
  read: getOneReview,
};

export function useReviewLikeQuery() {
  const { action, isLoading } = useUserAction({
    act: async (tap: Like) => {
      // If this throws, neither event is logged and the user action fails as a whole.
      const isOn = await toggleReaction(reaction, tap);
      logAnalytics('vm_cooking_notes_like', { id: tap.id });
      mixpanel.track('cooking_story_like', { id: tap.id });
      return isOn;
    },
    success: 'Successfully liked cooking story',
    failure: 'Failed to like cooking story',
  });
  return { onLike: action, isLoading };
}

/** Saves a post or unsaves it. */
export function useReviewSaveQuery() {
  const { action, isLoading } = useUserAction({
    act: async ({ id, is_saved: seen }: Pick<Post, 'id' | 'is_saved'>) => {
      // Asks for the opposite of what the user saw instead of flipping whatever is stored: two
      // quick taps on a post shown as unsaved both ask for saved.
      const isOn = await setMark(bookmark, id, !seen);
      // The key holds no user id and so matches the saved stories of every profile in the cache.
      // Nobody waits for the refetch, so the action ends without it.
      void queryClient.invalidateQueries({ queryKey: [queryKeys.profileSavedStories] });
      logAnalytics('vm_cooking_notes_save', { id });
      mixpanel.track('cooking_story_saved', { id });
      return isOn;
    },
    success: 'Successfully saved cooking story',
    failure: 'Failed to save cooking story',
  });
  return { onSave: action, isLoading };
}

/** Also after a report: from then on the server leaves the post out of this user's lists. */
const onDeleteReview = (postId: number) => patchRecord('review', postId, () => null);

export function useReviewReportQuery() {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async ({ id, comment }: { id: number; comment: string }) => {
      // The cached copies go only after this has resolved. If it throws, the next line is skipped,
      // the post stays in the lists and the failure text applies.
      await retryUntilGone(() => reportReview(id, { comment }));
      onDeleteReview(id);
    },
    success: t('toast:TOAST_SUCCESS_REPORT_SUBMITTED'),
    failure: t('general:GENERAL_API_ERROR'),
  });
  return { onReport: action, isLoading };
}

/**
 * Hands over the request itself, not its result, so that `isDeleted` gets to see how it fails.
 */
export const isPostGone = (id: number) => isDeleted(() => getOneReview(id));

export function useReviewDeleteQuery() {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async (id: number) => {
      // Same order as for a report: first the server, then the cache. A lost reply alone doesn't
      // make the action fail if the post turns out to be gone. There is no success text here,
      // unlike for a report.
      await retryUntilGone(() => deleteReview(id));
      onDeleteReview(id);
    },
    failure: t('general:GENERAL_API_ERROR'),
  });
  return { onDelete: action, isLoading };
}
