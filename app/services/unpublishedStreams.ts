/**
 * Livestreams that still have to be published, deleted or made private. They have no draft, so the
 * request is stored here until the server has answered, also while another user is signed in.
 */
import { localStorageKeys } from '@/config/storageKeys';
import type { LivestreamFormValues, LivestreamSubmissionForm } from '@/models/forms';
import { failureOf } from '@/models/http';
import { getOwnId } from '@/store/ownId';
import { parseList } from '@/utils/parseList';
import { getLocalStorage, setLocalStorage } from '@/utils/storage';

interface Discarded {
  id: number;
  isDiscarded: true;
}

interface Private {
  id: number;
  isPrivate: true;
}

/** Its host gave it up before the server had answered that it exists. */
interface GivenUp {
  id: string; // stands for the form, because the stream's own isn't known
  givenUp: LivestreamFormValues;
}

interface Kept {
  userId: number | undefined;
  form: LivestreamSubmissionForm | Discarded | Private | GivenUp;
}

const readAll = () => parseList<Kept>(getLocalStorage(localStorageKeys.unpublishedStreams));
const write = (all: Kept[]) =>
  setLocalStorage(localStorageKeys.unpublishedStreams, JSON.stringify(all));

export const unpublishedStreams = () =>
  readAll()
    .filter(({ userId }) => userId === getOwnId())
    .map(({ form }) => form);

export const forgetStream = (id: Kept['form']['id']) =>
  write(readAll().filter(({ form }) => form.id !== id));

export function keepStream(form: Kept['form']) {
  forgetStream(form.id);
  write([...readAll(), { userId: getOwnId(), form }]);
}

/** Publishes, deletes or hides a stream. The request stays stored until the server has answered. */
export async function settleStream(id: number, send: () => Promise<unknown>) {
  try {
    await send();
  } catch (error) {
    const why = failureOf(error);
    if (why !== 'unanswered' && why !== 'signedOut') forgetStream(id);
    throw error;
  }
  forgetStream(id);
}
