/** Read marks of a room. */
import { useRef } from 'react';

import { groupChat } from '@/api/groupChat';
import { submitSentry } from '@/services/crashReports';

import { queryClient } from '../cache/queryClient';
import { gcQueryKeys } from '../cache/queryKeys';
import { isCurrent } from './roomQueries';
import { findRoom } from './rooms';
import { clearUnreadCount, updateHaveReadUntil } from './unreadCounts';

/**
 * Marks a room as read up to now. This has to happen while the messages are in view: later, "now"
 * would include messages that nobody has seen.
 */
export function useUpdateLastSeen(roomId: string) {
  const isReading = useRef(false);
  const isBusy = useRef(false);
  const isBehind = useRef(false); // the server doesn't know everything that was read

  const tell = async () => {
    isBusy.current = true;
    await Promise.resolve(); // several calls at the same moment become one
    try {
      if (!isCurrent(roomId)) {
        const filters = { queryKey: [gcQueryKeys.roomChats, roomId] };
        await queryClient.refetchQueries(filters, { cancelRefetch: false, throwOnError: true });
        if (!isReading.current) return; // the new messages weren't in view
      }
      isBehind.current = false;
      const { haveReadUntil } = (await groupChat.updateLastSeen(roomId)).data;
      const known = findRoom(roomId)?.member.haveReadUntil ?? '';
      // An older reply may come later.
      if (haveReadUntil >= known) updateHaveReadUntil(roomId, haveReadUntil);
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
    /** Once more, unless the server is up to date. */
    onLeave() {
      if (isReading.current && (isBusy.current || isBehind.current)) void tell();
      isReading.current = false;
    },
  };
}
