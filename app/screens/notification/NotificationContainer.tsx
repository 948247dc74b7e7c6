/*
 * Shows the notifications as one flat list in which day titles and entries are mixed. The data
 * from `useNotifications` goes through `categorizeNotification`, which puts a title before today's
 * entries and another before the earlier ones; `renderItem` then tells the two sorts of line apart
 * by the `type` field, which titles lack. The prompt for the permission is the list's header and
 * so scrolls along with it.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/controls/Text';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { PagedList } from '@/components/states/PagedList';
import { RowPlaceholders } from '@/components/states/Placeholders';
import { useMarkAllNotificationAsRead, useNotifications } from '@/hooks/api/notifications';
import { useNow } from '@/hooks/useNow';
import { useTranslation } from '@/i18n';
import { colors, radii, styling, textStyles } from '@/theme';

import { categorizeNotification } from './categorizeNotification';
import { NotificationRow } from './NotificationRow';
import { NotifPrompt } from './NotifPrompt';

/** The inbox, newest first. */
export function NotificationContainer() {
  const { t } = useTranslation();
  useMarkAllNotificationAsRead();
  const list = useNotifications();
  // `setHours` returns the time in milliseconds, here for 0:00 today in the device's time zone. An
  // entry from exactly then counts as today's, one from a millisecond earlier doesn't.
  const midnight = useNow(() => new Date().setHours(0, 0, 0, 0));
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack isUppercase title={t('notification:NOTIFICATION_ACTIVITY')} />
      <PagedList
        ListHeaderComponent={<NotifPrompt />}
        contentContainerStyle={styles.list}
        empty={{ text: t('notification:NOTIFICATION_EMPTY_NOTIFICATION') }}
        list={{ ...list, data: categorizeNotification(list.data, midnight) }}
        loading={<RowPlaceholders heading={styles.day} picture={styles.picture} />}
        onRefresh={list.refetch}
        refreshing={false}
        renderItem={({ item }) =>
          'type' in item ? (
            <NotificationRow entry={item} />
          ) : (
            <Text role="heading" style={styles.day}>
              {t(item.id)}
            </Text>
          )
        }
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingBottom: 32 },
  picture: { width: 48, height: 48, borderRadius: radii.round },
  day: { ...textStyles.title, paddingHorizontal: styling.margin, paddingTop: 20, paddingBottom: 6 },
});
