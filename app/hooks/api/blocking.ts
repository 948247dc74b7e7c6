import { blockUser, unblockUser } from '@/api/users';
import { useTranslation } from '@/i18n';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { store } from '@/store';
import { updateProfileData } from '@/store/authentication';

import { useUserAction } from '../useUserAction';
import { ownProfile } from './ownProfile';

/** Blocks another user, or unblocks one who is blocked; the new lists go into the own profile. */
export function useBlocking(isBlocked: boolean) {
  const { t } = useTranslation();
  const { action } = useUserAction({
    act: async (userId: number) => {
      const ownId = ownProfile().id;
      const { data } = await retryUntilAnswered(() =>
        (isBlocked ? unblockUser : blockUser)(userId)
      );
      const { blocked, blocked_by } = data.blocked_by;
      // Somebody else may be signed in by now.
      if (ownProfile().id === ownId) store.dispatch(updateProfileData({ blocked, blocked_by }));
    },
    success: t(isBlocked ? 'toast:TOAST_SUCCESS_UNBLOCK' : 'toast:TOAST_SUCCESS_BLOCK'),
    failure: t(isBlocked ? 'toast:TOAST_FAILED_UNBLOCK' : 'toast:TOAST_FAILED_BLOCK'),
  });
  return { onBlock: action };
}
