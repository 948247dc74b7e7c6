import type { TextKey } from '@/i18n';
import type { Notification } from '@/models/records';
import { getDayDifference } from '@/utils/dates';

/** The title above the notifications of a day. */
interface DayTitle {
  id: TextKey;
}

const isFromToday = ({ created_at }: Notification) =>
  getDayDifference(created_at, Date.now()) === 0;

/** The lines of the inbox: what is from today, then everything else, each below its title. */
export function categorizeNotification(entries: Notification[]): (DayTitle | Notification)[] {
  const today = entries.filter(isFromToday);
  const earlier = entries.filter((entry) => !isFromToday(entry));
  return [
    ...(today.length > 0 ? [{ id: 'notification:NOTIFICATION_TODAY' } as const, ...today] : []),
    ...(earlier.length > 0
      ? [{ id: 'notification:NOTIFICATION_EARLIER' } as const, ...earlier]
      : []),
  ];
}
