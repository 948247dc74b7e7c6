/**
 * Chat messages that the server hasn't confirmed yet. They outlive a restart and a sign-out, but
 * never reach another user: whoever signs in next on this device finds them gone.
 */
import {
  PENDING_MESSAGES_OWNER,
  PENDING_MESSAGES_SUFFIX,
  pendingMessagesKey,
} from '@/config/storageKeys';
import type { MessageContent } from '@/models/records';
import { submitSentry } from '@/services/crashReports';
import {
  getAsyncStorage,
  getAsyncStorageKeys,
  removeAsyncStorage,
  setAsyncStorage,
} from '@/utils/storage';

import { patchEntries } from './patchCache';
import { queryClient } from './queryClient';
import { gcQueryKeys } from './queryKeys';

export interface PendingMessage {
  tempId: string;
  tempDate: string;
  contents: [MessageContent];
  roomId: string;
  isFailed?: boolean;
}

// One change after the other, or two would each write back without the other's.
let lastChange = Promise.resolve();
function inTurn(change: () => Promise<void>) {
  lastChange = lastChange
    .then(change)
    .catch((error: unknown) => submitSentry('@pendingMessages', error));
  return lastChange;
}

/** Called with every sign-in: what somebody else left unsent is deleted. */
export const claimPendingMessages = (userId: number) =>
  inTurn(async () => {
    const owner = String(userId);
    if ((await getAsyncStorage(PENDING_MESSAGES_OWNER)) === owner) return;
    const keys = await getAsyncStorageKeys();
    const left = keys.filter((key) => key.endsWith(PENDING_MESSAGES_SUFFIX));
    await Promise.all(left.map(removeAsyncStorage));
    await setAsyncStorage(PENDING_MESSAGES_OWNER, owner);
  });

/** Puts messages in front of the room's list: the one on screen, else the one kept on the device. */
export function addPendingMessages(roomId: string, messages: PendingMessage[]) {
  const key = [gcQueryKeys.roomChats, roomId];
  if (queryClient.getQueryData(key) === undefined) {
    void inTurn(async () => {
      const stored: PendingMessage[] = JSON.parse(
        (await getAsyncStorage(pendingMessagesKey(roomId))) ?? '[]'
      );
      await setAsyncStorage(pendingMessagesKey(roomId), JSON.stringify([...messages, ...stored]));
    });
    return;
  }
  patchEntries(key, (entry) => {
    const { pages, ...rest } = entry as { pages: { data: unknown[] }[] };
    const [first, ...others] = pages;
    return {
      ...rest,
      pages: [{ ...first, data: [...messages, ...(first?.data ?? [])] }, ...others],
    };
  });
}
