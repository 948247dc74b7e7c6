/**
 * One livestream while it is prepared, live or watched. Its host and its viewers use the same
 * hooks.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';

import {
  addReaction,
  generateToken,
  getUsers,
  removeUser,
  updateLivestreamPing,
  updateOneLiveStream,
} from '@/api/livestreams';
import type { Livestream } from '@/models/records';
import { whileBusy } from '@/platform/windowLock';
import { submitSentry } from '@/services/crashReports';
import { useBusEvent } from '@/services/eventBus';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { LivestreamStatus } from '@/utils/livestreamStatus';

import { useForegroundEffect } from '../useForegroundEffect';
import { useReconnectEffect } from '../useReconnectEffect';
import { entriesOf } from './cache/entriesOf';
import { findRecord, withFields } from './cache/patchCache';
import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { unsavedChanges } from './livestreamPlanning';
import { HOSTING, updateLivestreamCache, useOneLivestream } from './livestreams';

const REACTION_PAUSE = 350; // ms; reactions that come sooner are dropped

/**
 * The stream as it is now: fetched when a screen opens and after every reconnect, and updated by
 * live events. `reactions` is undefined until the first event. `state` is how the first fetch
 * ended; it never turns "missing" or "failed" later.
 */
export function useLivestreamOnAir(id: number) {
  const { data, isFetchedAfterMount, isSuccess, isError, refetch } = useOneLivestream(id);
  const [last, setLast] = useState<Livestream>();
  const isCurrent = last !== undefined || (isFetchedAfterMount && isSuccess);
  if (isCurrent && data && data !== last) setLast(data);

  const [reactions, setReactions] = useState<number>();
  const changedAt = useRef(0);
  useBusEvent(`LIVESTREAM_UPDATE_${id}`, (stream) => setReactions(stream.reactions));
  useBusEvent(`LIVESTREAM_REACTION_${id}`, (stream) => {
    if (Date.now() - changedAt.current <= REACTION_PAUSE) return;
    changedAt.current = Date.now();
    setReactions(stream.reactions);
  });

  const hasFailed = isFetchedAfterMount && isError;
  const isDeleted = data === null;
  return {
    // Deleted while somebody watches: for viewers it has ended.
    stream: last && isDeleted ? withFields(last, { status: `${LivestreamStatus.ended}` }) : last,
    isDeleted,
    state: last ? 'there' : hasFailed ? 'failed' : isCurrent && isDeleted ? 'missing' : 'loading',
    // The refetched record holds reactions that were given during a disconnect.
    reactions: reactions === undefined ? undefined : Math.max(reactions, last?.reactions ?? 0),
    refresh: refetch,
  } as const;
}

/** The cover from a cached list, for as long as the stream itself loads. */
export function useListedCover(id: number) {
  const [cover] = useState(() => findRecord('live_streaming', id)?.thumbnail);
  return cover;
}

/** Sends a heart. Not optimistic: it shows when the server announces it. */
export const sendReaction = (id: number) => void addReaction(id).catch(() => {});

export interface ChannelToken {
  channelName: string;
  token: string;
  uid: number;
}

/** The tokens that each stream's screen has to return to the server. */
const tokensToReturn = new Map<number, Set<ReturnType<typeof generateToken>>>();

/**
 * Gets a token for the stream's video channel, which also counts the user as a viewer. All tokens
 * are returned when the screen is left.
 */
export function useChannelToken(id: number, channelName: string | undefined) {
  const [channelToken, setChannelToken] = useState<ChannelToken>();
  const current = channelToken?.channelName === channelName ? channelToken : undefined;
  const [breaks, setBreaks] = useState(0);
  useReconnectEffect(channelName !== undefined && !current, () => setBreaks(breaks + 1));

  const [replies] = useState(() => new Set<ReturnType<typeof generateToken>>());
  useEffect(() => {
    if (channelName === undefined) return undefined;
    let isWanted = true;
    const reply = generateToken({ role: 2, channelName });
    replies.add(reply);
    reply.then(
      ({ data }) => {
        if (isWanted) setChannelToken({ channelName, ...data });
      },
      (error: unknown) => submitSentry('LivestreamAudience.@init', error)
    );
    return () => {
      isWanted = false;
    };
  }, [channelName, breaks, replies]);
  useEffect(() => {
    tokensToReturn.set(id, replies);
    return () => {
      tokensToReturn.delete(id);
      for (const reply of replies) {
        // The reply may come after the user has left. If the stream is open again by then, the
        // token belongs to the new visit.
        const giveBack = async () => {
          const { token } = (await reply).data;
          const nextVisit = tokensToReturn.get(id);
          if (nextVisit) nextVisit.add(reply);
          else await removeUser(id, token);
        };
        giveBack().catch(() => {});
      }
    };
  }, [id, replies]);
  return current;
}

/** The viewers, refetched each time that they are shown. */
export function useViewers(id: number, isShown: boolean) {
  const { data = [], isFetching } = useQuery({
    queryKey: [queryKeys.livestreamViewers, id],
    queryFn: async () => entriesOf(await getUsers(id)),
    enabled: isShown,
  });
  return { viewers: data, isLoading: isFetching };
}

const HEARTBEAT = 60_000; // ms; after 5 minutes without one the server ends the stream

/**
 * Tells the server every minute that the host is still there, and at once when the app returns to
 * the foreground.
 */
export function useHeartbeat(id: number, isOnAir: boolean) {
  const [returns, setReturns] = useState(0);
  useForegroundEffect(() => setReturns(returns + 1));
  useEffect(() => {
    if (!isOnAir) return undefined;
    const beat = () => void updateLivestreamPing(id).catch(() => {});
    beat();
    const timer = setInterval(beat, HEARTBEAT);
    return () => clearInterval(timer);
  }, [id, isOnAir, returns]);
}

/** While the user is hosting, no other window of the browser ends their streams when it starts. */
export function useHosting(isHosting: boolean) {
  useEffect(() => {
    if (!isHosting) return undefined;
    let end = () => {};
    const isOver = new Promise<void>((resolve) => {
      end = resolve;
    });
    void whileBusy(HOSTING, () => isOver);
    return end;
  }, [isHosting]);
}

type Progress =
  | { status: typeof LivestreamStatus.live }
  | { status: typeof LivestreamStatus.ended; duration: number };

/** Starts or ends a stream. Safe to retry. */
export async function changeStatus(id: number, progress: Progress): Promise<Livestream> {
  const fields = { ...unsavedChanges(id), ...progress };
  const { data: stream } = await retryUntilAnswered(() => updateOneLiveStream(id, fields));
  queryClient.setQueryData([queryKeys.livestream, id], stream); // also if fetching it has failed
  updateLivestreamCache(stream);
  return stream;
}
