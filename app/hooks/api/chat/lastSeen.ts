/** What the user has read in a room. */
import { useRef } from 'react';

import { groupChat } from '@/api/groupChat';
import { submitSentry } from '@/services/crashReports';

import { queryClient } from '../queryClient';
import { gcQueryKeys } from '../queryKeys';
import { clearUnreadCount, updateHaveReadUntil } from './chatCache';
import { isCurrent } from './roomQueries';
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
