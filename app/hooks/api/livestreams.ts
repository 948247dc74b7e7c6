/** Livestreams from the server, what users do to them, and how cached ones follow what is announced. */
import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import {
  closeAllByUser,
  createOneLiveStream,
  deleteLivestream,
  getAllLiveStreaming,
  getOneLiveStream,
  getUserLivestream,
  increaseHighestViews,
  likeLivestream,
  reportLivestream,
  searchLivestream,
  updateOneLiveStream,
} from '@/api/livestreams';
import { updateLiveStreamTour } from '@/api/users';
import { getTranslation, useTranslation } from '@/i18n';
import type { LivestreamFormValues } from '@/models/forms';
import type { Livestream } from '@/models/records';
import type { LivestreamChange, LivestreamForm } from '@/models/resources';
import { unlessBusy, whileBusy } from '@/platform/windowLock';
import { holdDraft } from '@/services/drafts';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { onSignIn, onSignOut } from '@/services/session';
import { showToast } from '@/services/toast';
import {
  forgetStream,
  keepStream,
  settleStream,
  unpublishedStreams,
} from '@/services/unpublishedStreams';
import { store } from '@/store';
import { updateProfileData } from '@/store/authentication';
import { livestreamOfForm } from '@/utils/livestreamForm';
import { startOf } from '@/utils/livestreamStart';
import { LivestreamAudienceType, LivestreamStatus, statusOf } from '@/utils/livestreamStatus';

import { useUserAction } from '../useUserAction';
import { createOnce } from './createOnce';
import { entriesOf } from './entriesOf';
import { isMissing } from './isMissing';
import { type Like, type Mark, toggleReaction } from './marks';
import { ownProfile } from './ownProfile';
import { pageOf, usePagedList } from './pagedList';
import { addRecord, patchRecord, patchRecords, withFields } from './patchCache';
import { publishStream } from './publishing';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';
import { resumeLeft } from './resumeLeft';
import { retryUntilGone } from './retryUntilGone';
import { useStaleTime } from './staleTime';

/** The streams of one status; events keep them up to date while a screen shows them. */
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

/** One stream. For a deleted one the server has an empty reply. */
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

/** The same for a form: only what the server has now will do. */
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

const PLANNING = 'planning';

const userLists = {
  past: queryKeys.profileLivestreamPast,
  upcoming: queryKeys.profileLivestreamUpcoming,
};

/** What a user has planned, or has broadcast, asked for each time it comes in sight. It is one page. */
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

/** The server's own list of what is to come leaves out those without a date, which only their host sees. */
const getOwnPlans = async (userId: number) =>
  (await getUserLivestream(userId)).data.filter((plan) => isToCome(plan) && !gone.has(plan.id));

const isToCome = (stream: Livestream) => statusOf(stream) === LivestreamStatus.created;

/** How far each has come; what was sent before that may arrive after it, and is out of date. */
const reached = new Map<number, number>();
const gone = new Set<number>(); // deleted or reported
onSignOut('livestreams', () => {
  reached.clear();
  gone.clear();
});

/**
 * Takes a changed livestream over into every list. A private one changes where it is cached but
 * never joins a list: others must not see it. Nor does one that the user has reported, and may still
 * be watching. Comments come by events of their own: here are also those that the user has reported.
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

/** The server too lists one that is over only for its replay, and a new one only with its date. */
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

/** Counts a view. Nobody waits for it, and nobody is told when it fails. */
function onIncrementViews(id: number) {
  increaseHighestViews(id).then(
    ({ data }) => updateLivestreamCache(data),
    () => {}
  );
}

export const useLivestreamIncrementViews = () => ({ onIncrementViews });

type OnMade = (stream: Livestream) => Promise<unknown> | void;

const create = (form: LivestreamForm, onMade?: OnMade, send = () => createOneLiveStream(form)) =>
  createOnce({
    place: 'livestreams',
    what: JSON.stringify(form),
    onMade,
    send,
    read: async () => (await getUserLivestream(ownProfile().id ?? 0)).data,
    isIt: (made) =>
      isToCome(made) &&
      made.title === form.title &&
      (!form.thumbnail || made.thumbnail === form.thumbnail) &&
      made.products === form.products &&
      startOf(made.start_date)?.getTime() === startOf(form.start_date)?.getTime(),
  });

function takeOver(stream: Livestream) {
  updateLivestreamCache(stream);
  const { livestreams, profileLivestreams, profileLivestreamUpcoming } = queryKeys;
  for (const name of [livestreams, profileLivestreams, profileLivestreamUpcoming]) {
    void queryClient.invalidateQueries({ queryKey: [name] });
  }
}

/** `onSaved` gets what the server made of the form, and sees to its draft. */
export function useLivestreamCreation(onSaved: OnMade) {
  const { t } = useTranslation();
  const { action } = useUserAction({
    act: (form: LivestreamForm) =>
      whileBusy(PLANNING, () =>
        create(form, (stream) => {
          takeOver(stream);
          return onSaved(stream);
        })
      ),
    failure: t('general:GENERAL_API_ERROR'),
  });
  return { onSave: action };
}

/**
 * The app has ended while a stream was being made, and there may be both its draft and its plan. One
 * with a date is planned now. Without the host there is no preview: the draft stays.
 */
async function goOnPlanning(values: LivestreamFormValues) {
  const draft = holdDraft('livestream');
  const form = livestreamOfForm(values);
  try {
    if (form.start_date) {
      takeOver(await create(form, draft.remove));
      const message = getTranslation().t('livestream:SUCCESS_SCHEDULED');
      showToast({ type: 'success', message });
    } else {
      const find = () => Promise.reject(new Error('It was never made'));
      await create(form, ({ id }) => discardLivestream(id), find);
    }
  } catch {}
  await draft.release().catch(() => {});
}
onSignIn('planning', () =>
  resumeLeft(PLANNING, ['livestream'], (_, form) => void goOnPlanning(form))
);

/** Changes some fields of one of the user's own. */
export function useLivestreamEdit(id: number, onSaved?: (stream: Livestream) => void) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async (fields: LivestreamChange) => {
      const { data: stream } = await retryUntilAnswered(() => updateOneLiveStream(id, fields));
      takeOver(stream);
      onSaved?.(stream);
    },
    failure: t('toast:TOAST_FAILED_LIVESTREAM_SAVE'),
  });
  return { onSave: action, isLoading };
}

/**
 * Throws away what was just broadcast, or only prepared. Nobody waits for it, and the next start goes
 * on with it: what has become a draft again would also be among the plans.
 */
export function discardLivestream(id: number) {
  deleteLivestreamCache(id);
  keepStream({ id, isDiscarded: true });
  settleStream(id, () => retryUntilGone(() => deleteLivestream(id), true)).then(
    () => deleteLivestreamCache(id), // a list may have been read meanwhile
    () => {}
  );
}

/** The host has seen the tour, or wants none. It stays away even when the server can't be told. */
export function endLivestreamTour() {
  store.dispatch(updateProfileData({ has_completed_livestream_tour: true }));
  updateLiveStreamTour().catch(() => {});
}

export const HOSTING = 'hosting';

// What the user left running, or unpublished, the last time.
onSignIn('livestreams', () => {
  void unlessBusy(HOSTING, () => closeAllByUser().catch(() => {}));
  for (const form of unpublishedStreams()) {
    if ('isDiscarded' in form) discardLivestream(form.id);
    else publishStream(form);
  }
});
