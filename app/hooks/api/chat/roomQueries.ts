/** Shared by the queries of the group chat. */
import type { Query } from '@tanstack/react-query';

import { ApiError, failureOf, isUnanswered, type Reply } from '@/models/http';
import { lengthAsSent } from '@/models/normalize';
import { chatSocket } from '@/services/chatSocket';
import { submitSentry } from '@/services/crashReports';

import type { Page } from '../cache/page';
import { queryClient } from '../cache/queryClient';
import { gcQueryKeys } from '../cache/queryKeys';

const PAUSE = 5000; // ms

/**
 * For a page that needs its record: polls after lost replies until it has loaded, or the server
 * refuses.
 */
export const pollUntilLoaded = {
  refetchInterval: ({ state }: Query<never> | { state: { data: unknown; error: unknown } }) =>
    state.data === undefined && isUnanswered(state.error) ? PAUSE : false,
} as const;

/** Whether the room doesn't exist, or this user may not see what was asked for. */
export function isClosed(error: unknown) {
  const failure = failureOf(error);
  return failure === 'missing' || failure === 'refused';
}

/** The body of a reply. Throws if there is none. A missing list means an empty one. */
export function bodyOf<T>(reply: Reply<T>) {
  if (!reply.data) throw new ApiError(reply);
  return reply.data;
}

/**
 * The chat's lists don't say how many pages there are: a full page means that there may be another
 * one.
 */
export const chatPage = <T>(data: T[] = [], page: number, size: number): Page<T> => ({
  data,
  ...(lengthAsSent(data) >= size && { nextPage: page + 1 }),
});

/** Whether all of a room's newest messages are loaded. */
export function isCurrent(roomId: string) {
  const chats = queryClient.getQueryState([gcQueryKeys.roomChats, roomId]);
  return chatSocket.connected && chats?.fetchStatus === 'idle' && !chats.isInvalidated;
}

export async function orReport<Result>(tag: string, ask: () => Promise<Result>) {
  try {
    return await ask();
  } catch (error) {
    submitSentry(tag, error);
    throw error;
  }
}
