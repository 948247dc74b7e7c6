/** What hosts do to their own livestreams: planning, changing and discarding them. */
import {
  createOneLiveStream,
  deleteLivestream,
  getUserLivestream,
  updateOneLiveStream,
} from '@/api/livestreams';
import { localStorageKeys } from '@/config/storageKeys';
import { getTranslation, useTranslation } from '@/i18n';
import type { LivestreamFormValues } from '@/models/forms';
import type { Livestream } from '@/models/records';
import type { LivestreamChange } from '@/models/resources';
import { whileBusy } from '@/platform/windowLock';
import { holdDraft } from '@/services/drafts';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { retryUntilGone } from '@/services/retryUntilGone';
import { onSignIn, onSignOut } from '@/services/session';
import { showToast } from '@/services/toast';
import {
  forgetStream,
  keepStream,
  settleStream,
  unpublishedStreams,
} from '@/services/unpublishedStreams';
import { limitConcurrency } from '@/utils/limitConcurrency';
import { livestreamOfForm } from '@/utils/livestreamForm';
import { isAhead, startOf } from '@/utils/livestreamStart';
import { isToCome, LivestreamAudienceType } from '@/utils/livestreamStatus';
import { getLocalStorage, setLocalStorage } from '@/utils/storage';

import { useUserAction } from '../useUserAction';
import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { deleteLivestreamCache, isGone, updateLivestreamCache } from './livestreams';
import { ownProfile } from './ownProfile';
import { createOnce, findCreated } from './publishing/createOnce';
import { publishStream } from './publishing/publishing';
import { resumeInterrupted } from './publishing/resumeInterrupted';

const PLANNING = 'planning';

/** Not the request, whose date is written differently in another time zone. */
const keyOf = (values: LivestreamFormValues) => {
  const { title, thumbnail, products, start_date, isPrivate = false } = values;
  return JSON.stringify({ title, thumbnail, products, start_date, isPrivate });
};

interface Planner {
  onPlanned: (stream: Livestream) => Promise<unknown> | void;
  /** Whether the host still wants it: the draft may be saved, reopened or discarded meanwhile. */
  isWanted: () => Promise<boolean>;
}

interface Planning {
  planner: Planner;
  mayCreate: boolean; // or only complete what an earlier attempt has created
  end?: Promise<void>;
}

/** The livestreams that are being planned, by their form. */
const plannings = new Map<string, Planning>();
onSignOut('planning', () => plannings.clear()); // they never end

/**
 * Plans a livestream. A second form with the same values takes over what the first one has begun:
 * the host sees only one.
 */
function plan(values: LivestreamFormValues, planner: Planner, mayCreate = true) {
  const key = keyOf(values);
  if (mayCreate) forgetStream(key); // it was given up before
  const planning: Planning = Object.assign(plannings.get(key) ?? {}, { planner, mayCreate });
  plannings.set(key, planning);
  planning.end ??= whileBusy(PLANNING, () => create(values, planning))
    .then(() => forgetStream(key))
    .finally(() => plannings.get(key) === planning && plannings.delete(key));
  return planning.end;
}

const { plannedLivestream } = localStorageKeys;
/** Another window of the browser may plan the same form: then that one has removed the draft. */
const isPlanned = (id: number) => getLocalStorage(plannedLivestream) === String(id);

/**
 * The server creates every livestream as a public one. Others see it in their lists once it has a
 * date, so a private one is created without, and completed afterwards. If that fails it is deleted.
 */
async function create(values: LivestreamFormValues, planning: Planning) {
  const { isPrivate = false } = values;
  const form = livestreamOfForm(values);
  const start = startOf(form.start_date)?.getTime();

  const isWanted = async (): Promise<boolean> => {
    const { planner } = planning;
    const answer = await planner.isWanted();
    return planner === planning.planner ? answer : isWanted(); // another form has taken over
  };
  let failure: unknown;
  const creation = {
    list: 'livestreams',
    key: keyOf(values),
    async send() {
      if (!(await isWanted())) throw new Error('The host has given it up');
      return createOneLiveStream(isPrivate ? { ...form, start_date: null } : form);
    },
    read: async () => (await getUserLivestream(ownProfile().id ?? 0)).data,
    isIt: (made: Livestream) =>
      isToCome(made) &&
      made.title === form.title &&
      (!form.thumbnail || made.thumbnail === form.thumbnail) &&
      made.products === form.products &&
      (startOf(made.start_date)?.getTime() === start || (isPrivate && !made.start_date)),
    async onMade(made: Livestream) {
      let stream = made;
      try {
        if (isPrivate) {
          const fields = { type: LivestreamAudienceType.private, start_date: form.start_date };
          stream = (await retryUntilAnswered(() => updateOneLiveStream(made.id, fields))).data;
        }
      } catch (error) {
        failure = error;
        return discardLivestream(made.id);
      }
      if (!(await isWanted()) && !isPlanned(made.id)) return discardLivestream(made.id);
      setLocalStorage(plannedLivestream, String(made.id));
      updateLists(stream);
      return planning.planner.onPlanned(stream);
    },
  };
  // A form that wants it created may take over while this one only looks for it.
  const made = planning.mayCreate ? undefined : await findCreated(creation);
  if (!made && planning.mayCreate) await createOnce(creation);
  if (failure) throw failure;
}

/**
 * The host saves or discards the draft while its livestream may be under way. Stored, because the
 * app may end before the server answers.
 */
export function giveUpLivestream(values: LivestreamFormValues) {
  const key = keyOf(values);
  if (plannings.has(key)) keepStream({ id: key, givenUp: values });
}

function updateLists(stream: Livestream) {
  updateLivestreamCache(stream);
  const { livestreams, profileLivestreams, profileLivestreamUpcoming } = queryKeys;
  for (const name of [livestreams, profileLivestreams, profileLivestreamUpcoming]) {
    void queryClient.invalidateQueries({ queryKey: [name] });
  }
}

/** `onPlanned` gets the stream as the server has saved it. */
export function useLivestreamCreation(planner: Planner) {
  const { t } = useTranslation();
  const { action } = useUserAction({
    act: (values: LivestreamFormValues) =>
      plan(values, planner).catch(async (error: unknown) => {
        if (await planner.isWanted()) throw error; // otherwise there is nothing to tell
      }),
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
  const planner = {
    isWanted: async () => start_date !== '' && draft.isStillSubmitted(),
    async onPlanned() {
      await draft.remove();
      const message = getTranslation().t('livestream:SUCCESS_SCHEDULED');
      showToast({ type: 'success', message });
    },
  };
  await plan(values, planner, isAhead(start_date)).catch(() => {});
  await draft.release().catch(() => {});
}
onSignIn('planning', async () => {
  await resumeInterrupted(PLANNING, ['livestream'], (_, form) => {
    const draft = holdDraft('livestream'); // right now: the next one may be resumed meanwhile
    void goOnPlanning(form, draft);
  });
  const isWanted = async () => false;
  for (const form of unpublishedStreams()) {
    if ('givenUp' in form && !plannings.has(form.id)) {
      plan(form.givenUp, { isWanted, onPlanned: () => {} }, false).catch(() => {});
    }
  }
});

const edits = new Set<{ id: number; fields: LivestreamChange }>(); // in flight
/** One at a time: an answer that came after a later one would show the host an earlier audience. */
const inTurn = () => limitConcurrency(1, updateOneLiveStream);
let sendEdit = inTurn();
onSignOut('livestreamPlanning', () => {
  sendEdit = inTurn(); // a call of before the sign-out is never answered
  edits.clear();
});

async function saveChanges(id: number, fields: LivestreamChange, waitsForConnection?: boolean) {
  const edit = { id, fields };
  edits.add(edit);
  try {
    const send = () => sendEdit(id, fields);
    const { data: stream } = await retryUntilAnswered(send, waitsForConnection);
    updateLists(stream);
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
        if (!isGone(id)) throw error; // otherwise the draft has the changes
      } finally {
        if (isHidden && !isGone(id)) forgetStream(id);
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

// Finishes what the app had not when it was closed.
onSignIn('unpublishedStreams', () => {
  for (const form of unpublishedStreams()) {
    if ('isDiscarded' in form) discardLivestream(form.id);
    else if ('isPrivate' in form) {
      settleStream(form.id, () => saveChanges(form.id, toPrivate, true)).catch(() => {});
    } else if (!('givenUp' in form)) publishStream(form);
  }
});
