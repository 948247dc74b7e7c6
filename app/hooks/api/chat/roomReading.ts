/** Being in a room: what the user has read there, and how a new member begins. */
import { useRef } from 'react';

import { groupChat } from '@/api/groupChat';
import { useTranslation } from '@/i18n';
import type { ChatRoomDetail } from '@/models/records';
import { mixpanel } from '@/services/analytics';
import { submitSentry } from '@/services/crashReports';
import { untilAnswered } from '@/services/untilAnswered';

import { useUserAction } from '../../useUserAction';
import { clearUnreadCount, updateHaveReadUntil, updateRoomPurposes } from './chatCache';
import { orReport } from './roomQueries';

/** Tells the server that the user has read a room up to now. */
export function useUpdateLastSeen(roomId: string) {
  const isBusy = useRef(false);
  const isBehind = useRef(false);
  return async () => {
    clearUnreadCount(roomId);
    isBehind.current = true;
    if (isBusy.current) return; // it is told once more, then
    isBusy.current = true;
    try {
      await Promise.resolve(); // several reasons at the same moment are one
      while (isBehind.current) {
        isBehind.current = false;
        const { haveReadUntil } = (await groupChat.updateLastSeen(roomId)).data;
        updateHaveReadUntil(roomId, haveReadUntil);
      }
    } catch (error) {
      submitSentry('@updateLastSeen', error);
    } finally {
      isBusy.current = false;
    }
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
