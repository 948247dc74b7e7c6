import { AppState } from 'react-native';

import { invalidate } from '@/hooks/api/cache/optimisticUpdates';
import { queryKeys } from '@/hooks/api/cache/queryKeys';
import { showNotification, type PushMessage } from '@/platform/pushMessages';

/**
 * Shows a push message that arrives while the app is open, unless the user caused it or sees its
 * content already.
 */
export async function onMessageReceived(push: PushMessage, ownUserId: number) {
  const { type, senderId, roomId, id, largeIcon, attachment } = push.data;
  if (senderId === String(ownUserId)) return;
  if (!push.title && !push.body) return; // a silent push, for the app only
  if (type !== 'message_notification') {
    void invalidate([queryKeys.unreadNotification]);
    await showNotification({ ...push, channel: { id: 'default', name: 'Default Channel' } });
  } else if (AppState.currentState !== 'active') {
    await showNotification({
      ...push,
      id,
      largeIcon,
      attachment,
      channel: { id: `${roomId}_messages`, name: push.title },
      groupId: `${roomId}_notif_group`,
    });
  }
}
