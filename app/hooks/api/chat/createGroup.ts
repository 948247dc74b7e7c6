/*
 * Creates a group by giving createOnce a way to send it, to read the user's rooms and to recognise
 * the new group among them. The list of rooms is invalidated only after that has succeeded.
 */
import { groupChat, type NewGroup } from '@/api/groupChat';
import { useTranslation } from '@/i18n';
import type { ChatRoom } from '@/models/records';

import { useUserAction } from '../../useUserAction';
import { queryClient } from '../cache/queryClient';
import { gcQueryKeys } from '../cache/queryKeys';
import { createOnce } from '../publishing/createOnce';

export type { NewGroup };

/** Creates a group. Resolves to whether it worked. */
export function useCreateGroup() {
  const { t } = useTranslation();
  const { action, isLoading } = useUserAction({
    async act(group: NewGroup) {
      await createOnce<Partial<ChatRoom> & Pick<ChatRoom, 'id'>>({
        list: 'groups',
        key: JSON.stringify(group),
        // The reply doesn't hold the new room's id.
        send: async () => ({ ...(await groupChat.createGroup(group)), data: { id: '' } }),
        read: async () => (await groupChat.getUserRooms()).data.rooms ?? [],
        // Title and picture alone could also match a group that someone else made, so the user
        // must be its owner.
        isIt: ({ title, picture, member }) =>
          title === group.name && picture === group.picture && member?.role === 'owner',
      });
      // Not awaited: the action ends without waiting for the refetched list.
      void queryClient.invalidateQueries({ queryKey: [gcQueryKeys.userRooms] });
    },
    failure: t('createGroup:GROUP_FAIL_TOAST'),
  });
  return { createGroup: action, isLoading };
}
