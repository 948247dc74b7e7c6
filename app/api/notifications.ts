import { Eloquent } from '@/models/eloquent';

export const checkUnreadNotifications = Eloquent.NotificationLog.isUnread;
