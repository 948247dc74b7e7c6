/** The user's rooms, and rooms to join. */
import { useQuery, type UseQueryResult } from '@tanstack/react-query';

import { groupChat } from '@/api/groupChat';
import { ApiError, type Reply } from '@/models/http';
import type { Empty } from '@/models/operation';
import type { ChatRoom, ChatRoomDetail } from '@/models/records';

import { useRefocusEffect } from '../../useRefocusEffect';
import { usePagedList, wholeList } from '../cache/pagedList';
import { queryClient } from '../cache/queryClient';
import { gcQueryKeys } from '../cache/queryKeys';
import { bodyOf, chatPage, isClosed, orReport, pollUntilLoaded } from './roomQueries';

const userRooms = {
  queryKey: [gcQueryKeys.userRooms],
  queryFn: () =>
    orReport('@fetchUserRooms', async () => {
      const { rooms = [] } = bodyOf(await groupChat.getUserRooms());
      // Each room is a tab: one without its membership would crash the whole app.
      return rooms.filter(({ id, member }) => id && member);
    }),
};

/** The user's rooms, newest message first. */
export function useRoomsFetch() {
  const query = useQuery(userRooms);
  return { ...wholeList(query), isLoading: query.isLoading };
}

/**
 * Whether the user can read and write in the room. Members can't until they have answered its
 * questions.
 */
export const takesPart = ({ member }: ChatRoom) =>
  member.status === 'active' && (member.role !== 'member' || member.onboard?.group !== undefined);

const idsOf = (rooms: ChatRoom[]) => rooms.map(({ id }) => id).sort();

/**
 * The ids of the user's rooms, and of those where they take part; undefined until the rooms have
 * loaded. Sorted, because a message changes the order of the rooms: it would render all tabs again.
 */
export const useRoomIds = () =>
  useQuery({
    ...userRooms,
    select: (rooms) => ({ all: idsOf(rooms), joined: idsOf(rooms.filter(takesPart)) }),
  }).data;

interface Texts {
  description?: string[];
  purposes?: string[];
}

/** A room without a description comes without these fields. */
const withTexts = <Room extends Texts>(room: Room) => ({
  ...room,
  description: room.description ?? [],
  purposes: room.purposes ?? [],
});

const readRoom = <Room extends Texts>(reply: Promise<Reply<Room | Empty>>) =>
  orReport('@fetchRoom', async () => {
    const { data: room } = await reply;
    return room ? withTexts(room) : null;
  });

/** The room's pages need the user's membership. */
function needMember(reply: Reply<ChatRoomDetail | Empty>) {
  const room: Partial<ChatRoomDetail> | Empty = reply.data;
  if (room && !room.member) throw new ApiError(reply);
  return reply;
}

/** The room's copy in the list of rooms, to show until its own record has loaded. */
export const findRoom = (roomId: string) =>
  queryClient.getQueryData<ChatRoom[]>([gcQueryKeys.userRooms])?.find(({ id }) => id === roomId);

export const ownRoom = (roomId: string) => ({
  queryKey: [gcQueryKeys.room, roomId],
  queryFn: () => readRoom(groupChat.getRoomDetails(roomId).then(needMember)),
});

/**
 * One of the user's rooms, with the membership. `isMissing` if it doesn't exist, or isn't open to
 * this user. It is refetched when its page is focused again: there is no event for a new request to
 * join.
 */
export function useGetGroupInfo(roomId: string) {
  const query = useQuery({ ...ownRoom(roomId), ...pollUntilLoaded });
  useRefocusEffect(() => void query.refetch());
  return roomOf(query);
}

/** A room as non-members see it. */
export function useGetRoomPublicInfo(roomId: string) {
  const query = useQuery({
    queryKey: [gcQueryKeys.roomPublic, roomId],
    queryFn: () => readRoom(groupChat.getGroupPublicInfo(roomId)),
    ...pollUntilLoaded,
  });
  return roomOf(query);
}

/** A lost connection doesn't mean that the room is missing: it is fetched again. */
function roomOf<Room>(query: UseQueryResult<Room | null>) {
  const { data, error, isFetchedAfterMount, refetch } = query;
  const isMissing = isFetchedAfterMount && (isClosed(error) || data === null);
  const hasFailed = isFetchedAfterMount && !data; // stays true during a retry
  return { data: data ?? undefined, refetch, isMissing, hasFailed };
}

const ROOMS_PAGE = 10;

export const useGetJoinnableRooms = () =>
  usePagedList({
    queryKey: [gcQueryKeys.joinnableRooms],
    fetchPage: (page) =>
      orReport('@fetchJoinnableRooms', async () => {
        const { rooms } = (await groupChat.getJoinnableRooms(page, ROOMS_PAGE)).data;
        const { data, ...rest } = chatPage(rooms, page, ROOMS_PAGE);
        return { ...rest, data: data.map(withTexts) };
      }),
  });
