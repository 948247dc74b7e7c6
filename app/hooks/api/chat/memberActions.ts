/** What those who lead a room do to its members. What it changed comes back as an announcement. */
import { groupChat } from '@/api/groupChat';
import { useTranslation } from '@/i18n';
import type { RoomMember } from '@/models/records';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';

import { useUserAction } from '../../useUserAction';
import { retryUntilGone } from '../retryUntilGone';
import { orReport } from './roomQueries';

/** With the names that their failures are reported under. */
const actions = {
  assignAdmin: '@assignAdmin',
  removeAdmin: '@removeAdmin',
  removeMember: '@removeUser',
};
type Action = keyof typeof actions;

/** One action at a time; its promise says whether it was done. */
export function useMemberActions(roomId: string, memberId: string) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: ({ name }: { name: Action }) =>
      orReport(actions[name], () => {
        const send = () => groupChat[name](roomId, memberId);
        return name === 'removeMember' ? retryUntilGone(send) : send(); // each new role is announced anew
      }),
    failure: t('createGroup:GROUP_FAIL_TOAST'),
  });
  return { run: (name: Action) => action({ name }), isLoading };
}

export function useAddMembers(roomId: string) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: (members: RoomMember[]) =>
      orReport('@addMembersHandler', () =>
        retryUntilAnswered(() => groupChat.addRoomMembers(roomId, members))
      ),
    failure: t('createGroup:GROUP_FAIL_TOAST'),
  });
  return { addMembers: action, isLoading };
}
