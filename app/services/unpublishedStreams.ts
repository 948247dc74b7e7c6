/**
 * What hosts want in the feed of streams that are over. A stream has no draft to come back to: this
 * waits on the device until the server has answered, and while somebody else is signed in.
 */
import { localStorageKeys } from '@/config/storageKeys';
import type { LivestreamSubmissionForm } from '@/models/forms';
import { getOwnId } from '@/store/ownId';
import { parseList } from '@/utils/parseList';
import { getLocalStorage, setLocalStorage } from '@/utils/storage';

interface Kept {
  userId: number | undefined;
  form: LivestreamSubmissionForm;
}

const readAll = () => parseList<Kept>(getLocalStorage(localStorageKeys.unpublishedStreams));
const write = (all: Kept[]) =>
  setLocalStorage(localStorageKeys.unpublishedStreams, JSON.stringify(all));

export const unpublishedStreams = () =>
  readAll()
    .filter(({ userId }) => userId === getOwnId())
    .map(({ form }) => form);

export const forgetStream = (id: number) => write(readAll().filter(({ form }) => form.id !== id));

export function keepStream(form: LivestreamSubmissionForm) {
  forgetStream(form.id);
  write([...readAll(), { userId: getOwnId(), form }]);
}
