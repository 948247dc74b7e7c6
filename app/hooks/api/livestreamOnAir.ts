/** One livestream while it is prepared, on air or watched. Its host and its viewers follow it in the same way. */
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
import { entriesOf } from './entriesOf';
import { HOSTING, updateLivestreamCache, useOneLivestream } from './livestreams';
import { findRecord, withFields } from './patchCache';
import { queryClient } from './queryClient';
import { queryKeys } from './queryKeys';

const REACTION_PAUSE = 350; // ms; what comes sooner is dropped

/**
 * The stream as it is now: read when a screen opens and after every break of the connection, and changed
 * by what is announced. `reactions` are there once something was announced. `state` tells how the
 * first reading went; what happens later never makes it "missing" or "failed".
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
    // Deleted while somebody watches: for them it has ended.
    stream: last && isDeleted ? withFields(last, { status: `${LivestreamStatus.ended}` }) : last,
    state: last ? 'there' : hasFailed ? 'failed' : isCurrent && isDeleted ? 'missing' : 'loading',
    // What was given during a break is in the record that is read after it.
    reactions: reactions === undefined ? undefined : Math.max(reactions, last?.reactions ?? 0),
    refresh: refetch,
  } as const;
}

/** The cover that a list has shown, for as long as the stream itself is being read. */
export function useListedCover(id: number) {
  const [cover] = useState(() => findRecord('live_streaming', id)?.thumbnail);
  return cover;
}

/** Gives a heart. It shows when the server announces it. */
export const sendReaction = (id: number) => void addReaction(id).catch(() => {});

export interface ChannelToken {
  channelName: string;
  token: string;
  uid: number;
}

/** What the screen that shows a stream has to give back. */
const places = new Map<number, Set<ReturnType<typeof generateToken>>>();

/** A place among the viewers of a channel, for as long as there is one to watch. All are given back when the screen is left. */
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
    places.set(id, replies);
    return () => {
      places.delete(id);
      for (const reply of replies) {
        // It may come only now. When the user has returned by then, it counts for the new visit.
        const giveBack = async () => {
          const { token } = (await reply).data;
          const nextVisit = places.get(id);
          if (nextVisit) nextVisit.add(reply);
          else await removeUser(id, token);
        };
        giveBack().catch(() => {});
      }
    };
  }, [id, replies]);
  return current;
}

/** Who watches, asked for each time somebody wants to know. */
export function useViewers(id: number, isShown: boolean) {
  const { data = [], isFetching } = useQuery({
    queryKey: [queryKeys.livestreamViewers, id],
    queryFn: async () => entriesOf(await getUsers(id)),
    enabled: isShown,
  });
  return { viewers: data, isLoading: isFetching };
}

const HEARTBEAT = 60_000; // ms; after 5 minutes without one the server ends the stream

/** Tells the server that the host is still there: at once, every minute, and when the user comes back to the app. */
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

/** Until it is over no other window of the browser ends the user's streams when it starts. */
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

/** Starts or ends a stream. A second time that changes nothing. */
export async function changeStatus(id: number, progress: Progress): Promise<Livestream> {
  const { data: stream } = await retryUntilAnswered(() => updateOneLiveStream(id, progress));
  queryClient.setQueryData([queryKeys.livestream, id], stream); // also where reading it has failed
  updateLivestreamCache(stream);
  return stream;
}
