import type { TextKey } from '@/i18n';
import type { Notification } from '@/models/records';
import { timeOf } from '@/utils/dates';

/** The title above the notifications of a day. */
interface DayTitle {
  id: TextKey;
}

/** The lines of the inbox: what is from today, then everything else, each below its title. */
export function categorizeNotification(
  entries: Notification[],
  midnight: number
): (DayTitle | Notification)[] {
  const isFromToday = ({ created_at }: Notification) => timeOf(created_at) >= midnight;
  const today = entries.filter(isFromToday);
  const earlier = entries.filter((entry) => !isFromToday(entry));
  return [
    ...(today.length > 0 ? [{ id: 'notification:NOTIFICATION_TODAY' } as const, ...today] : []),
    ...(earlier.length > 0
      ? [{ id: 'notification:NOTIFICATION_EARLIER' } as const, ...earlier]
      : []),
  ];
}
