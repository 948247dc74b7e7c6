/** What the queries of the group chat have in common. */
import type { Query } from '@tanstack/react-query';

import { ApiError, isUnanswered, type Reply } from '@/models/http';
import { lengthAsSent } from '@/models/normalize';
import { chatSocket } from '@/services/chatSocket';
import { submitSentry } from '@/services/crashReports';

import type { Page } from '../pagedList';
import { queryClient } from '../queryClient';
import { gcQueryKeys } from '../queryKeys';

const PAUSE = 5000; // ms

/** For what a page can't do without: goes on asking until it is there, or the server says no. */
export const pollUntilLoaded = {
  refetchInterval: ({ state }: Query<never> | { state: { data: unknown; error: unknown } }) =>
    state.data === undefined && isUnanswered(state.error) ? PAUSE : false,
} as const;

/** What a reply says. One that leaves a list out means an empty one; one without a body means nothing. */
export function bodyOf<T>(reply: Reply<T>) {
  if (!reply.data) throw new ApiError(reply);
  return reply.data;
}

/** The chat's lists have no envelope: a page as long as was asked for means that another may follow. */
export const chatPage = <T>(data: T[] = [], page: number, size: number): Page<T> => ({
  data,
  ...(lengthAsSent(data) >= size && { nextPage: page + 1 }),
});

/** Whether all that was said in a room is known here. */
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
