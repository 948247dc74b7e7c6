/** Joining a group: the request, and the admins' answer. */
import { useQuery } from '@tanstack/react-query';

import { groupChat } from '@/api/groupChat';
import { useTranslation } from '@/i18n';
import { ApiError, failureOf, type Reply } from '@/models/http';
import type { ChatRoomDetail, JoinRequest, PublicRoom } from '@/models/records';
import { generateBranchUrl, getDeeplinkParamsGroup } from '@/routing/shareLinks';
import { mixpanel } from '@/services/analytics';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';

import { useUserAction } from '../../useUserAction';
import { patchRecords, withFields } from '../cache/patchCache';
import { queryClient } from '../cache/queryClient';
import { gcQueryKeys } from '../cache/queryKeys';
import { updateRoomPurposes } from './chatCache';
import { orReport } from './roomQueries';

/** For these calls only status 200 means success. */
function needOk(reply: Reply) {
  if (reply.status !== 200) throw new ApiError(reply);
}

/** Fills a room's page with what its card shows, until the page has loaded. */
export function setRoomDataQuery(room: PublicRoom) {
  const queryKey = [gcQueryKeys.roomPublic, room.id];
  queryClient.setQueryData(queryKey, (known?: PublicRoom) => known ?? room, { updatedAt: 0 });
}

/** Marks the room as requested on every button. */
function modifyRoomRequestStatus(roomId: string) {
  for (const key of [[gcQueryKeys.joinnableRooms], [gcQueryKeys.roomPublic, roomId]]) {
    patchRecords<PublicRoom>(key, (room) =>
      room.id === roomId ? withFields(room, { hasRequested: true }) : room
    );
  }
}

interface JoinForm {
  roomId: string;
  waNumber: JoinRequest['phone'];
}

export function useRequestJoinRoom() {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: ({ roomId, waNumber }: JoinForm) =>
      orReport('@joinRoom', async () => {
        needOk(await retryUntilAnswered(() => groupChat.requestJoinRoom(roomId, waNumber)));
        modifyRoomRequestStatus(roomId);
      }),
    failure: t('createGroup:GROUP_FAIL_TOAST'),
  });
  return { requestJoin: action, isSubmitting: isLoading };
}

/** An invitation link. A new one is made only when what it shows has changed. */
export function useInviteLink(room: ChatRoomDetail) {
  const link = getDeeplinkParamsGroup(room);
  const { data } = useQuery({
    queryKey: [gcQueryKeys.inviteLink, link],
    queryFn: async () => (await generateBranchUrl(link)) ?? null,
    staleTime: ({ state }) => (state.data ? Infinity : 0),
  });
  return data ?? undefined;
}

/** Removes an answered request from the list. */
function removeOneRequestDataQuery(roomId: string, userId: string) {
  let wasThere = false;
  patchRecords<JoinRequest>([gcQueryKeys.requests, roomId], (request) => {
    if (request.id !== userId) return request;
    wasThere = true;
    return null;
  });
  if (!wasThere) return;
  patchRecords<ChatRoomDetail>([gcQueryKeys.room, roomId], (room) =>
    withFields(room, { requestsCount: Math.max(0, room.requestsCount - 1) })
  );
  // If the room was refetched while this answer was in flight, the answer has been counted twice.
  void queryClient.invalidateQueries({ queryKey: [gcQueryKeys.room, roomId] });
}

/** Whether all loaded requests are answered. */
export const areAllAnswered = (roomId: string) =>
  queryClient.getQueryData<JoinRequest[]>([gcQueryKeys.requests, roomId])?.length === 0;

/** Resolves to whether this answer counts: another admin may have been faster. */
async function answer(roomId: string, userId: string, send: () => Promise<Reply>) {
  let isFirst = true;
  try {
    needOk(await retryUntilAnswered(send));
  } catch (error) {
    if (failureOf(error) !== 'missing') throw error;
    isFirst = false;
  }
  removeOneRequestDataQuery(roomId, userId);
  return isFirst;
}

export const acceptRequest = (roomId: string, userId: string) =>
  orReport('@acceptRequest', () =>
    answer(roomId, userId, () => groupChat.acceptJoinRequest(roomId, userId))
  );

export const rejectRequest = (roomId: string, userId: string, reason: string) =>
  orReport('@rejectRequest', () =>
    answer(roomId, userId, () => groupChat.rejectJoinRequest(roomId, userId, reason))
  );

/** Saves a new member's answers, which opens the room. */
export function useRoomOnboarding({ id, title }: Pick<ChatRoomDetail, 'id' | 'title'>) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    async act(purposes: string[]) {
      await orReport('@updateMemberOnboarding', () =>
        retryUntilAnswered(() => groupChat.updateMemberOnboarding(id, purposes))
      );
      mixpanel.track('groupchat_onboard', { gc_name: title, gc_id: id });
      updateRoomPurposes(id, purposes);
    },
    failure: t('createGroup:GROUP_FAIL_TOAST'),
  });
  return { answer: action, isLoading };
}
