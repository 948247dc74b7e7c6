/**
 * What hosts want to become of their streams: to be shown in the feed, or to be thrown away. A stream
 * has no draft to come back to: this waits on the device until the server has answered, and while
 * somebody else is signed in.
 */
import { localStorageKeys } from '@/config/storageKeys';
import type { LivestreamSubmissionForm } from '@/models/forms';
import { failureOf } from '@/models/http';
import { getOwnId } from '@/store/ownId';
import { parseList } from '@/utils/parseList';
import { getLocalStorage, setLocalStorage } from '@/utils/storage';

interface Discarded {
  id: number;
  isDiscarded: true;
}

interface Kept {
  userId: number | undefined;
  form: LivestreamSubmissionForm | Discarded;
}

const readAll = () => parseList<Kept>(getLocalStorage(localStorageKeys.unpublishedStreams));
const write = (all: Kept[]) =>
  setLocalStorage(localStorageKeys.unpublishedStreams, JSON.stringify(all));

export const unpublishedStreams = () =>
  readAll()
    .filter(({ userId }) => userId === getOwnId())
    .map(({ form }) => form);

export const forgetStream = (id: number) => write(readAll().filter(({ form }) => form.id !== id));

export function keepStream(form: Kept['form']) {
  forgetStream(form.id);
  write([...readAll(), { userId: getOwnId(), form }]);
}

/** Does what a host wants of a stream. It is kept until that is done or refused. */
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
