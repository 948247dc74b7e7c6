/** Members of a room, requests to join, and people to invite. */
import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { groupChat } from '@/api/groupChat';

import { listState, usePagedList } from '../cache/pagedList';
import { gcQueryKeys } from '../cache/queryKeys';
import { chatPage, isClosed, orReport } from './roomQueries';
import { ownRoom } from './rooms';

const MEMBERS_PAGE = 10;
const SEARCH_PAGE = 15;

export const useGetRoomMembers = (roomId: string) =>
  usePagedList({
    queryKey: [gcQueryKeys.roomMembers, roomId],
    fetchPage: (page) =>
      orReport('@fetchRoomMembers', async () => {
        const { members } = (await groupChat.getRoomMembers(roomId, page, MEMBERS_PAGE)).data;
        return chatPage(members, page, MEMBERS_PAGE);
      }),
  });

const CHECK_INTERVAL = 10_000; // ms

/**
 * The members who have answered the room's questions, or those who haven't yet. There is no event
 * for an answer, so the page polls the count while it is in front.
 */
export function useGeOnboardMember(roomId: string, type: 'group', isOnboarded: boolean) {
  const list = usePagedList({
    queryKey: [gcQueryKeys.roomOnboardMembers, roomId, type, isOnboarded],
    fetchPage: (page) =>
      orReport('@fetchOnboardMembers', async () => {
        const reply = await groupChat.fetchOnboardMembers(
          roomId,
          page,
          MEMBERS_PAGE,
          type,
          isOnboarded
        );
        return chatPage(reply.data.members, page, MEMBERS_PAGE);
      }),
  });
  const isFocused = useIsFocused();
  const { data: room } = useQuery({
    ...ownRoom(roomId),
    refetchInterval: isFocused && CHECK_INTERVAL,
    refetchOnMount: false,
  });
  const invited = room?.invitedCount;
  const known = useRef(invited);
  const readList = useEffectEvent(list.refetch);
  useEffect(() => {
    if (known.current !== undefined && known.current !== invited) readList();
    known.current = invited;
  }, [invited]);
  return list;
}

/** People who match a text. Nothing is fetched without one. */
export const useMemberSearch = (query: string, roomId: string) =>
  usePagedList({
    queryKey: [gcQueryKeys.roomInviteMembers, query, roomId],
    fetchPage: (page) =>
      orReport('@searchAddMembers', async () => {
        const { data } = (await groupChat.fetchAddMembers(roomId, page, SEARCH_PAGE, query)).data;
        return chatPage(data, page, SEARCH_PAGE);
      }),
    enabled: query !== '',
  });

/**
 * The first ten requests to join. Nothing cached shows first: most of it has been answered since.
 * `isMissing` if this user doesn't lead the room.
 */
export function useGetRoomMembersRequest(roomId: string) {
  const query = useQuery({
    queryKey: [gcQueryKeys.requests, roomId],
    queryFn: () =>
      orReport('@fetchRequestMembers', async () => {
        const { requests = [] } = (await groupChat.getRequestMembers(roomId, 1, MEMBERS_PAGE)).data;
        return requests;
      }),
    retry: false,
  });
  const { data: requests = [], error, isFetchedAfterMount, isFetching, refetch } = query;
  const isOld = isFetching && !isFetchedAfterMount;
  const isMissing = isFetchedAfterMount && isClosed(error);
  return {
    requests,
    state: isOld || isMissing ? 'loading' : listState(query, requests.length),
    isMissing,
    refetch,
  } as const;
}
