/**
 * Chat messages that the server hasn't confirmed yet. They outlive a restart and a sign-out, but
 * never reach another user: whoever signs in next on this device finds them gone.
 */
import {
  PENDING_MESSAGES_OWNER,
  PENDING_MESSAGES_SUFFIX,
  pendingMessagesKey,
} from '@/config/storageKeys';
import type { PendingMessage } from '@/models/messages';
import { submitSentry } from '@/services/crashReports';
import { onSignIn } from '@/services/session';
import {
  getAsyncStorage,
  getAsyncStorageKeys,
  removeAsyncStorage,
  setAsyncStorage,
} from '@/utils/storage';

import { patchEntries } from './patchCache';
import { gcQueryKeys } from './queryKeys';

// One change after the other, or two would each write back without the other's.
let lastChange = Promise.resolve();
function inTurn(change: () => Promise<void>) {
  lastChange = lastChange
    .then(change)
    .catch((error: unknown) => submitSentry('@pendingMessages', error));
  return lastChange;
}

/** What somebody else left unsent is deleted. */
export const claimPendingMessages = (userId: number) =>
  inTurn(async () => {
    const owner = String(userId);
    if ((await getAsyncStorage(PENDING_MESSAGES_OWNER)) === owner) return;
    const keys = await getAsyncStorageKeys();
    const left = keys.filter((key) => key.endsWith(PENDING_MESSAGES_SUFFIX));
    await Promise.all(left.map(removeAsyncStorage));
    await setAsyncStorage(PENDING_MESSAGES_OWNER, owner);
  });

onSignIn('pendingMessages', ({ id }) => claimPendingMessages(id));

async function readPending(roomId: string): Promise<PendingMessage[]> {
  return JSON.parse((await getAsyncStorage(pendingMessagesKey(roomId))) ?? '[]');
}

/** A room's messages that wait to be sent, newest first. */
export async function fetchPendingChats(roomId: string) {
  await lastChange;
  try {
    return await readPending(roomId);
  } catch (error) {
    submitSentry('@fetchPendingChats', error);
    throw error;
  }
}

/**
 * Puts messages in front of the room's list. They are kept on the device too: the next fetch of the
 * list brings only what the server has.
 */
export function addPendingMessages(roomId: string, messages: PendingMessage[]) {
  void inTurn(async () => {
    const stored = await readPending(roomId);
    await setAsyncStorage(pendingMessagesKey(roomId), JSON.stringify([...messages, ...stored]));
  });
  patchEntries([gcQueryKeys.roomChats, roomId], (entry) => {
    const { pages, ...rest } = entry as { pages: { data: unknown[] }[] };
    const [first, ...others] = pages;
    return {
      ...rest,
      pages: [{ ...first, data: [...messages, ...(first?.data ?? [])] }, ...others],
    };
  });
}
