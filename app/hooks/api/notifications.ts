/** The inbox, and what of it is read. */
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
import { optimisticUpdate } from './optimisticUpdates';
import { pageOf, usePagedList } from './pagedList';
import { patchRecords, withFields } from './patchCache';
import { queryKeys } from './queryKeys';

export const useNotifications = () =>
  usePagedList<Notification>({
    queryKey: [queryKeys.notifications],
    fetchPage: async (page) => pageOf(await getAllNotification({ paginate: true, page })),
  });

/** Whether the inbox holds something new, or waits for the permission to tell about it. */
export function useNotificationUnread() {
  const { approved } = useCheckNotificationPermission();
  const { data: hasUnread, refetch } = useQuery({
    queryKey: [queryKeys.unreadNotification],
    queryFn: async () => (await checkUnreadNotifications()).data,
  });
  useRefocusEffect(() => void refetch());
  return Boolean(hasUnread) || !approved;
}

/** Whoever opens the inbox has seen it all; without a connection the server hears of it later. */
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

/** Only news of challenges keep their mark until they are tapped. It doesn't come back after a failure. */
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
