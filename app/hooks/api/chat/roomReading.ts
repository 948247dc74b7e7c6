/** Being in a room: what the user has read there, and how a new member begins. */
import { useRef } from 'react';

import { groupChat } from '@/api/groupChat';
import { useTranslation } from '@/i18n';
import type { ChatRoomDetail } from '@/models/records';
import { mixpanel } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { untilAnswered } from '@/services/untilAnswered';

import { useUserAction } from '../../useUserAction';
import { queryClient } from '../queryClient';
import { gcQueryKeys } from '../queryKeys';
import { clearUnreadCount, updateHaveReadUntil, updateRoomPurposes } from './chatCache';
import { isCurrent, orReport } from './roomQueries';
import { findRoom } from './rooms';

/**
 * Tells the server that the user has read a room up to now. There is no other moment to tell it of: once
 * the messages are out of sight, "now" would count those that nobody has seen.
 */
export function useUpdateLastSeen(roomId: string) {
  const isReading = useRef(false);
  const isBusy = useRef(false);
  const isBehind = useRef(false); // more was seen than the server knows

  const tell = async () => {
    isBusy.current = true;
    await Promise.resolve(); // several reasons at the same moment are one
    try {
      if (!isCurrent(roomId)) {
        const filters = { queryKey: [gcQueryKeys.roomChats, roomId] };
        await queryClient.refetchQueries(filters, { cancelRefetch: false, throwOnError: true });
        if (!isReading.current) return; // what has come wasn't seen
      }
      isBehind.current = false;
      const { haveReadUntil } = (await groupChat.updateLastSeen(roomId)).data;
      const known = findRoom(roomId)?.member.haveReadUntil ?? '';
      if (haveReadUntil >= known) updateHaveReadUntil(roomId, haveReadUntil); // else an older answer
    } catch (error) {
      submitSentry('@updateLastSeen', error);
      isBehind.current = true;
      return;
    } finally {
      isBusy.current = false;
    }
    if (isBehind.current && isReading.current) void tell();
  };

  return {
    onSeen() {
      clearUnreadCount(roomId);
      isReading.current = true;
      isBehind.current = true;
      if (!isBusy.current) void tell();
    },
    /** One last time, unless the server knows it all. */
    onLeave() {
      if (isReading.current && (isBusy.current || isBehind.current)) void tell();
      isReading.current = false;
    },
  };
}

/** Records what a new member came for, which opens the room. */
export function useRoomOnboarding({ id, title }: Pick<ChatRoomDetail, 'id' | 'title'>) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    async act(purposes: string[]) {
      await orReport('@updateMemberOnboarding', () =>
        untilAnswered(() => groupChat.updateMemberOnboarding(id, purposes))
      );
      mixpanel.track('groupchat_onboard', { gc_name: title, gc_id: id });
      updateRoomPurposes(id, purposes);
    },
    failure: t('createGroup:GROUP_FAIL_TOAST'),
  });
  return { answer: action, isLoading };
}
