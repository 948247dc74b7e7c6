import { useQuery } from '@tanstack/react-query';

import { checkUnreadNotifications } from '@/api/notifications';

import { useCheckNotificationPermission } from '../notifications/useCheckNotificationPermission';
import { queryKeys } from './queryKeys';

/** Whether the inbox holds something new, or waits for the permission to tell about it. */
export function useNotificationUnread() {
  const { approved } = useCheckNotificationPermission();
  const { data: hasUnread } = useQuery({
    queryKey: [queryKeys.unreadNotification],
    queryFn: async () => (await checkUnreadNotifications()).data,
  });
  return Boolean(hasUnread) || !approved;
}
