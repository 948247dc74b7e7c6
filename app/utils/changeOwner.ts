import { parseList } from './parseList';
import {
  getAsyncStorage,
  getMultiAsyncStorage,
  removeAsyncStorage,
  setAsyncStorage,
  setMultiAsyncStorage,
} from './storage';

interface Kept {
  ownerKey: string; // holds the id of the user whose texts these are
  waitingKey: (userId: string) => string; // holds what is put aside, as a JSON list of keys and texts
  keys: readonly string[];
}

/**
 * Switches stored texts to another user: puts aside those of the last one, and restores what was
 * put aside for this one. Texts without an owner are kept.
 */
export async function changeOwner({ ownerKey, waitingKey, keys }: Kept, userId: string) {
  const last = await getAsyncStorage(ownerKey);
  if (last === userId) return;
  if (last === null) return setAsyncStorage(ownerKey, userId);
  const left = (await getMultiAsyncStorage(keys)).filter(([, text]) => text);
  const own = parseList<[string, string]>(await getAsyncStorage(waitingKey(userId)));
  const changed = new Map([
    ...left.map(([key]): [string, string] => [key, '']),
    ...own,
    [waitingKey(userId), ''],
    [waitingKey(last), JSON.stringify(left)],
    [ownerKey, userId],
  ]);
  await setMultiAsyncStorage([...changed]);
  const empty = [...changed.keys()].filter((key) => !changed.get(key));
  await Promise.all(empty.map(removeAsyncStorage));
}
