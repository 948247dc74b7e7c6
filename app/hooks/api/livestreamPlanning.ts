/** What hosts do to their own livestreams: planning, changing and discarding them. */
import {
  createOneLiveStream,
  deleteLivestream,
  getUserLivestream,
  updateOneLiveStream,
} from '@/api/livestreams';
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

import { useUserAction } from '../useUserAction';
import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { deleteLivestreamCache, isGone, updateLivestreamCache } from './livestreams';
import { ownProfile } from './ownProfile';
import { createOnce, findCreated } from './publishing/createOnce';
import { publishStream } from './publishing/publishing';
import { resumeLeft } from './publishing/resumeLeft';

const PLANNING = 'planning';

type OnMade = (stream: Livestream) => Promise<unknown> | void;

/**
 * The server creates every livestream as a public one. Others see it in their lists once it has a
 * date, so a private one is created without, and `plan` completes it.
 */
function creationOf(values: LivestreamFormValues, onMade: OnMade) {
  const { isPrivate = false } = values;
  const form = livestreamOfForm(values);
  const start = startOf(form.start_date)?.getTime();
  return {
    list: 'livestreams',
    key: JSON.stringify({ ...form, isPrivate }),
    onMade,
    send: () => createOneLiveStream(isPrivate ? { ...form, start_date: null } : form),
    read: async () => (await getUserLivestream(ownProfile().id ?? 0)).data,
    isIt: (made: Livestream) =>
      isToCome(made) &&
      made.title === form.title &&
      (!form.thumbnail || made.thumbnail === form.thumbnail) &&
      made.products === form.products &&
      (startOf(made.start_date)?.getTime() === start || (isPrivate && !made.start_date)),
  };
}

/**
 * Creates a livestream for the audience that its host has chosen. If it can't be made private, it
 * is deleted: others would see it. With `findCreated` it only completes what an earlier attempt has
 * created.
 */
async function plan(
  values: LivestreamFormValues,
  onPlanned: OnMade,
  make: typeof createOnce | typeof findCreated = createOnce
) {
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
  const made = await make(creationOf(values, complete));
  if (failure) throw failure;
  return made;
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
    if (!start_date) {
      await findCreated(creationOf(values, ({ id }) => discardLivestream(id)));
    } else if (await plan(values, draft.remove, isAhead(start_date) ? createOnce : findCreated)) {
      const message = getTranslation().t('livestream:SUCCESS_SCHEDULED');
      showToast({ type: 'success', message });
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
    } else publishStream(form);
  }
});
