/** Livestreams from the server, what users do to them, and how cached ones follow what is announced. */
import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import {
  closeAllByUser,
  deleteLivestream,
  getAllLiveStreaming,
  getOneLiveStream,
  getUserLivestream,
  increaseHighestViews,
  likeLivestream,
  reportLivestream,
  searchLivestream,
} from '@/api/livestreams';
import { updateLiveStreamTour } from '@/api/users';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { unlessBusy } from '@/platform/windowLock';
import { retryUntilGone } from '@/services/retryUntilGone';
import { onSignIn, onSignOut } from '@/services/session';
import { forgetStream } from '@/services/unpublishedStreams';
import { store } from '@/store';
import { updateProfileData } from '@/store/authentication';
import {
  isToCome,
  LivestreamAudienceType,
  LivestreamStatus,
  statusOf,
} from '@/utils/livestreamStatus';

import { useUserAction } from '../useUserAction';
import { entriesOf } from './cache/entriesOf';
import { isMissing } from './cache/isMissing';
import { type Like, type Mark, toggleReaction } from './cache/marks';
import { pageOf, usePagedList } from './cache/pagedList';
import { addRecord, patchRecord, patchRecords, withFields } from './cache/patchCache';
import { queryKeys } from './cache/queryKeys';
import { useStaleTime } from './cache/staleTime';
import { ownProfile } from './ownProfile';

/** The streams of one status. Live events update them while a screen shows them. */
export function useLivestreamFetch(status: typeof LivestreamStatus.live) {
  const {
    data = [],
    isLoading,
    refetch,
  } = useQuery({
    queryKey: [queryKeys.livestreams, status],
    queryFn: async () => entriesOf(await getAllLiveStreaming({ status })),
    gcTime: 0,
    refetchOnReconnect: false,
  });
  return { data, isLoading, refetch };
}

/** One stream; null if it was deleted. */
export const useOneLivestream = (id: number) =>
  useQuery({
    queryKey: [queryKeys.livestream, id],
    queryFn: async () => (await getOneLiveStream(id)).data || null,
    staleTime: useStaleTime(),
  });

export function useLivestreamData({ id }: { id: number }) {
  const query = useOneLivestream(id);
  const { data, isFetching, refetch } = query;
  return { data, isMissing: data === null || isMissing(query), isFetching, refetch };
}

/**
 * The same for a form, which needs the server's latest version: saving an older one would undo
 * changes.
 */
export function useLivestreamToEdit(id: number) {
  const { data, isFetchedAfterMount, isSuccess, isError } = useOneLivestream(id);
  const isCurrent = isFetchedAfterMount && isSuccess;
  return {
    data: isCurrent ? data : undefined,
    isMissing: isFetchedAfterMount && (isError || data === null),
  };
}

/** All streams, with the replays. */
export const useLivestreamSearch = () =>
  usePagedList({
    queryKey: [queryKeys.searchLivestream],
    fetchPage: async (page) =>
      pageOf(await searchLivestream({ query: '', withReplay: true, page })),
  });

const userLists = {
  past: queryKeys.profileLivestreamPast,
  upcoming: queryKeys.profileLivestreamUpcoming,
};

/**
 * The streams that a user has planned or broadcast, refetched each time that they are shown. The
 * server sends them all at once.
 */
export const useFetchUserLivestream = (userId: number, filter: keyof typeof userLists) =>
  usePagedList({
    queryKey: [userLists[filter], userId],
    fetchPage: async (page) => ({
      data:
        filter === 'upcoming' && userId === ownProfile().id
          ? await getOwnPlans(userId)
          : (await getUserLivestream(userId, { [filter]: true, page })).data,
    }),
    enabled: useIsFocused(),
  });

/**
 * The server's list of upcoming streams leaves out those without a date, which only their host may
 * see.
 */
const getOwnPlans = async (userId: number) =>
  (await getUserLivestream(userId)).data.filter((plan) => isToCome(plan) && !gone.has(plan.id));

/**
 * The latest status of each stream. An event with an earlier status arrives late and is ignored.
 */
const reached = new Map<number, number>();
const gone = new Set<number>(); // deleted or reported
onSignOut('livestreams', () => {
  reached.clear();
  gone.clear();
});

/** Whether the user has deleted, discarded or reported it. */
export const isGone = (id: number) => gone.has(id);

/**
 * Updates a changed livestream in every cached list. A private one is updated but never added:
 * others must not see it. Neither is one that the user has reported. Comments are left alone: they
 * have events of their own, and these here include reported ones.
 */
export function updateLivestreamCache(stream: Livestream) {
  const status = statusOf(stream);
  if (status < (reached.get(stream.id) ?? 0)) return;
  reached.set(stream.id, status);
  const { comments, comments_count, ...fields } = stream;
  patchRecord('live_streaming', stream.id, (cached) => withFields(cached, fields));
  if (status === LivestreamStatus.ended) {
    patchRecords<Livestream>([queryKeys.livestreams], (live) =>
      live.id === stream.id ? null : live
    );
  }
  if (gone.has(stream.id) || Number(stream.type) === LivestreamAudienceType.private) return;
  if (isListed(stream)) addRecord([queryKeys.searchLivestream], stream, 'first');
  if (status === LivestreamStatus.live) {
    addRecord([queryKeys.livestreams], stream, 'last');
    addRecord([queryKeys.profileLivestreams, stream.user_id], stream, 'last');
  }
}

/**
 * As on the server: an ended stream is listed only with its recording, a new one only with a date.
 */
function isListed(stream: Livestream) {
  const status = statusOf(stream);
  if (status === LivestreamStatus.ended) return Boolean(stream.recorded_file);
  return status === LivestreamStatus.live || Boolean(stream.start_date);
}

export function deleteLivestreamCache(id: number) {
  gone.add(id);
  forgetStream(id);
  patchRecord('live_streaming', id, () => null);
}

const reaction: Mark<'live_streaming'> = {
  kind: 'live_streaming',
  field: 'is_liked',
  count: 'likes_count',
  toggle: likeLivestream,
  read: getOneLiveStream,
};

export function useLivestreamLike() {
  const { action, isLoading } = useUserAction({
    act: (tap: Like) => toggleReaction(reaction, tap),
    success: 'Successfully liked livestream',
    failure: 'Failed to like livestream',
  });
  return { onLikeLivestream: action, isLoading };
}

export function useReportLivestream() {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async ({ id, comment }: { id: number; comment: string }) => {
      await retryUntilGone(() => reportLivestream(id, { comment }));
      deleteLivestreamCache(id);
    },
    success: t('livestream:REPORT_LIVESTREAM_SUCCESS'),
    failure: t('livestream:REPORT_LIVESTREAM_FAILED'),
  });
  return { onReportLivestream: action, isLoading };
}

export function useDeleteLivestream({ isUpcoming = false } = {}) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async (id: number) => {
      await retryUntilGone(() => deleteLivestream(id));
      deleteLivestreamCache(id);
    },
    success: t(
      isUpcoming ? 'toast:TOAST_SUCCESS_DELETE_SCHEDULE' : 'toast:TOAST_SUCCESS_DELETE_REPLAY'
    ),
    failure: t('toast:TOAST_FAILED_DELETE_STREAM'),
  });
  return { onDeleteLivestream: action, isLoading };
}

/** Counts a view in the background. A failure isn't shown. */
function onIncrementViews(id: number) {
  increaseHighestViews(id).then(
    ({ data }) => updateLivestreamCache(data),
    () => {}
  );
}

export const useLivestreamIncrementViews = () => ({ onIncrementViews });

/** Marks the host's tour as seen, or skipped. It stays away even if the request fails. */
export function endLivestreamTour() {
  store.dispatch(updateProfileData({ has_completed_livestream_tour: true }));
  updateLiveStreamTour().catch(() => {});
}

export const HOSTING = 'hosting';

// Ends streams that the app left live when it was closed.
onSignIn('livestreams', () => unlessBusy(HOSTING, () => closeAllByUser().catch(() => {})));
