/** What admins do to a room's members. The change itself comes back as an announcement. */
import { groupChat } from '@/api/groupChat';
import { useTranslation } from '@/i18n';
import type { RoomMember } from '@/models/records';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { retryUntilGone } from '@/services/retryUntilGone';

import { useUserAction } from '../../useUserAction';
import { orReport } from './roomQueries';

/** With the tags that errors are reported under. */
const actions = {
  assignAdmin: '@assignAdmin',
  removeAdmin: '@removeAdmin',
  removeMember: '@removeUser',
};
type Action = keyof typeof actions;

/** One action at a time. Resolves to whether it worked. */
export function useMemberActions(roomId: string, memberId: string) {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    act: ({ name }: { name: Action }) =>
      orReport(actions[name], () => {
        const send = () => groupChat[name](roomId, memberId);
        // A retry would announce the role twice.
        return name === 'removeMember' ? retryUntilGone(send) : send();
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
