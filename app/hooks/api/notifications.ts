/** The inbox and its read marks. */
import { useQuery } from '@tanstack/react-query';

import {
  checkUnreadNotifications,
  getAllNotification,
  markAllNotificationAsRead,
  markNotificationAsRead,
} from '@/api/notifications';
import type { Notification } from '@/models/records';
import { NotificationKind } from '@/utils/notificationKind';

import { useCheckNotificationPermission } from '../notifications/useCheckNotificationPermission';
import { useRefocusEffect } from '../useRefocusEffect';
import { optimisticUpdate } from './cache/optimisticUpdates';
import { pageOf, usePagedList } from './cache/pagedList';
import { patchRecords, withFields } from './cache/patchCache';
import { queryKeys } from './cache/queryKeys';

export const useNotifications = () =>
  usePagedList<Notification>({
    queryKey: [queryKeys.notifications],
    fetchPage: async (page) => pageOf(await getAllNotification({ paginate: true, page })),
  });

/**
 * Whether the bell shows a dot: for unread notifications, and until the user has allowed push
 * messages.
 */
export function useNotificationUnread() {
  const { approved } = useCheckNotificationPermission();
  const { data: hasUnread, refetch } = useQuery({
    queryKey: [queryKeys.unreadNotification],
    queryFn: async () => (await checkUnreadNotifications()).data,
  });
  useRefocusEffect(() => void refetch());
  return Boolean(hasUnread) || !approved;
}

/** Opening the inbox marks everything as read. Offline this waits for the connection. */
export function useMarkAllNotificationAsRead() {
  useQuery({
    queryKey: [queryKeys.markAllNotificationAsRead],
    queryFn: async ({ client }) => {
      await markAllNotificationAsRead();
      void client.invalidateQueries({ queryKey: [queryKeys.unreadNotification] });
      return true;
    },
    retry: false,
  });
}

/** Only challenge updates keep their dot until they are tapped. */
export const isUnread = ({ type, is_global_read }: Notification) =>
  type === NotificationKind.challengeNews && !is_global_read;

export function markAsRead(id: number) {
  const apply = () =>
    patchRecords<Notification>([queryKeys.notifications], (entry) =>
      entry.id === id ? withFields(entry, { is_read: true, is_global_read: true }) : entry
    );
  optimisticUpdate({ apply, rollBack: () => {}, send: () => markNotificationAsRead(id) }).catch(
    () => {}
  );
}
