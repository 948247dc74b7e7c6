/*
 * Renames the calls for the user's notifications and their read state.
 */
import { Eloquent } from '@/models/eloquent';

export const {
  getAll: getAllNotification,
  isUnread: checkUnreadNotifications,
  markRead: markNotificationAsRead,
  markAllAsRead: markAllNotificationAsRead,
} = Eloquent.NotificationLog;
