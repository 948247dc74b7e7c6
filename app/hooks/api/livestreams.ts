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
import type { LivestreamChange } from '@/models/resources';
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
import { limitConcurrency } from '@/utils/limitConcurrency';
import { isAhead, startOf } from '@/utils/livestreamStart';
import { LivestreamAudienceType, LivestreamStatus, statusOf } from '@/utils/livestreamStatus';

import { useUserAction } from '../useUserAction';
import { createOnce } from './publishing/createOnce';
import { entriesOf } from './cache/entriesOf';
import { isMissing } from './cache/isMissing';
import { type Like, type Mark, toggleReaction } from './cache/marks';
import { ownProfile } from './ownProfile';
import { pageOf, usePagedList } from './cache/pagedList';
import { addRecord, patchRecord, patchRecords, withFields } from './cache/patchCache';
import { publishStream } from './publishing/publishing';
import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { resumeLeft } from './publishing/resumeLeft';
import { retryUntilGone } from '../../services/retryUntilGone';
import { useStaleTime } from './cache/staleTime';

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

const PLANNING = 'planning';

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

const isToCome = (stream: Livestream) => statusOf(stream) === LivestreamStatus.created;

/**
 * The latest status of each stream. An event with an earlier status arrives late and is ignored.
 */
const reached = new Map<number, number>();
const gone = new Set<number>(); // deleted or reported
const edits = new Set<{ id: number; fields: LivestreamChange }>(); // in flight
/** One at a time: an answer that came after a later one would show the host an earlier audience. */
const inTurn = () => limitConcurrency(1, updateOneLiveStream);
let sendEdit = inTurn();
onSignOut('livestreams', () => {
  sendEdit = inTurn(); // a call of before the sign-out is never answered
  reached.clear();
  gone.clear();
  edits.clear();
});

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

type OnMade = (stream: Livestream) => Promise<unknown> | void;

/**
 * The server creates every livestream as a public one. Others see it in their lists once it has a
 * date, so a private one is created without, and `plan` completes it.
 */
function create(values: LivestreamFormValues, onMade: OnMade, maySend = true) {
  const { isPrivate = false } = values;
  const form = livestreamOfForm(values);
  const start = startOf(form.start_date)?.getTime();
  return createOnce({
    place: 'livestreams',
    what: JSON.stringify({ ...form, isPrivate }),
    onMade,
    send: () =>
      maySend
        ? createOneLiveStream(isPrivate ? { ...form, start_date: null } : form)
        : Promise.reject(new Error('It was never made')),
    read: async () => (await getUserLivestream(ownProfile().id ?? 0)).data,
    isIt: (made) =>
      isToCome(made) &&
      made.title === form.title &&
      (!form.thumbnail || made.thumbnail === form.thumbnail) &&
      made.products === form.products &&
      (startOf(made.start_date)?.getTime() === start || (isPrivate && !made.start_date)),
  });
}

/**
 * Creates a livestream for the audience that its host has chosen. If it can't be made private, it
 * is deleted: others would see it.
 */
async function plan(values: LivestreamFormValues, onPlanned: OnMade, maySend?: boolean) {
  const { start_date } = livestreamOfForm(values);
  const fields = { type: LivestreamAudienceType.private, start_date };
  let failure: unknown;
  const complete = async (made: Livestream) => {
    let stream = made;
    try {
      if (values.isPrivate) {
        stream = (await retryUntilAnswered(() => updateOneLiveStream(made.id, fields))).data;
      }
    } catch (error) {
      failure = error;
      return discardLivestream(made.id); // it is still public
    }
    takeOver(stream);
    return onPlanned(stream);
  };
  await create(values, complete, maySend);
  if (failure) throw failure;
}

function takeOver(stream: Livestream) {
  updateLivestreamCache(stream);
  const { livestreams, profileLivestreams, profileLivestreamUpcoming } = queryKeys;
  for (const name of [livestreams, profileLivestreams, profileLivestreamUpcoming]) {
    void queryClient.invalidateQueries({ queryKey: [name] });
  }
}

/** `onSaved` gets the stream as the server has saved it. */
export function useLivestreamCreation(onSaved: OnMade) {
  const { t } = useTranslation();
  const { action } = useUserAction({
    act: (values: LivestreamFormValues) => whileBusy(PLANNING, () => plan(values, onSaved)),
    failure: t('general:GENERAL_API_ERROR'),
  });
  return { onSave: action };
}

/**
 * The app was closed while a stream was being created, and both a draft and a plan may exist. With
 * a date it is planned now, unless that has passed. Without one it stays a draft, because the host
 * has to see the preview.
 */
async function goOnPlanning(values: LivestreamFormValues, draft: ReturnType<typeof holdDraft>) {
  const { start_date } = values;
  try {
    if (start_date) {
      await plan(values, draft.remove, isAhead(start_date));
      const message = getTranslation().t('livestream:SUCCESS_SCHEDULED');
      showToast({ type: 'success', message });
    } else {
      await create(values, ({ id }) => discardLivestream(id), false);
    }
  } catch {}
  await draft.release().catch(() => {});
}
onSignIn('planning', () =>
  resumeLeft(PLANNING, ['livestream'], (_, form) => {
    const draft = holdDraft('livestream'); // right now: the next one may be resumed meanwhile
    void whileBusy(PLANNING, () => goOnPlanning(form, draft));
  })
);

async function saveChanges(id: number, fields: LivestreamChange, waitsForConnection?: boolean) {
  const edit = { id, fields };
  edits.add(edit);
  try {
    const send = () => sendEdit(id, fields);
    const { data: stream } = await retryUntilAnswered(send, waitsForConnection);
    takeOver(stream);
    return stream;
  } finally {
    edits.delete(edit);
  }
}

const toPrivate = { type: LivestreamAudienceType.private };

/** Changes some fields of an own stream. */
export function useLivestreamEdit(id: number, onSaved?: (stream: Livestream) => void) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: async (fields: LivestreamChange) => {
      // The host may close the app before the answer, and begin later: the next start sends it again.
      const isHidden = fields.type === toPrivate.type;
      if (isHidden) keepStream({ id, isPrivate: true });
      try {
        const stream = await saveChanges(id, fields);
        onSaved?.(stream);
      } catch (error) {
        if (!gone.has(id)) throw error; // otherwise the draft has the changes
      } finally {
        if (isHidden && !gone.has(id)) forgetStream(id);
      }
    },
    failure: t('toast:TOAST_FAILED_LIVESTREAM_SAVE'),
  });
  return { onSave: action, isLoading };
}

/**
 * What the host has changed and the server hasn't confirmed. A start goes out with it, or a stream
 * that was just made private could begin as a public one.
 */
export const unsavedChanges = (id: number): LivestreamChange =>
  Object.assign({}, ...[...edits].filter((edit) => edit.id === id).map(({ fields }) => fields));

/**
 * Deletes a stream that was just broadcast or only prepared, in the background, and goes on with
 * that at the next start. Without this its plan would stay in the list beside its draft.
 */
export function discardLivestream(id: number) {
  deleteLivestreamCache(id);
  keepStream({ id, isDiscarded: true });
  settleStream(id, () => retryUntilGone(() => deleteLivestream(id), true)).then(
    () => deleteLivestreamCache(id), // a list may have been refetched meanwhile
    () => {}
  );
}

/** Marks the host's tour as seen, or skipped. It stays away even if the request fails. */
export function endLivestreamTour() {
  store.dispatch(updateProfileData({ has_completed_livestream_tour: true }));
  updateLiveStreamTour().catch(() => {});
}

export const HOSTING = 'hosting';

// Ends streams that the app left live when it was closed, and finishes what wasn't published.
onSignIn('livestreams', () => {
  void unlessBusy(HOSTING, () => closeAllByUser().catch(() => {}));
  for (const form of unpublishedStreams()) {
    if ('isDiscarded' in form) discardLivestream(form.id);
    else if ('isPrivate' in form) {
      settleStream(form.id, () => saveChanges(form.id, toPrivate, true)).catch(() => {});
    } else publishStream(form);
  }
});
