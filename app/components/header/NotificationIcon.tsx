/*
 * Renders a bell button that opens the notification screen, with a red dot on it while
 * useNotificationUnread reports something unread. The dot shows only that there is something, not
 * how much, and the button's label is the same with or without it.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { useNotificationUnread } from '@/hooks/api/notifications';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { colors, radii } from '@/theme';

/** The bell that opens the inbox. */
export function NotificationIcon({ color = colors.black }: { color?: string }) {
  const { t } = useTranslation();
  const isUnread = useNotificationUnread();
  return (
    <Touchable
      aria-label={t('notification:NOTIFICATION_ACTIVITY')}
      onPress={() => go('Notification')}
      style={styles.button}>
      <View>
        <Icon color={color} name="notifications-none" set="material" size={24} />
        {isUnread && <View style={styles.dot} testID="notification_unread" />}
      </View>
    </Touchable>
  );
}

/**
 * The dot is placed within the inner view that wraps the icon, so its offsets count from the bell
 * and not from the edges of the button.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 1,
    right: 2,
    width: 9,
    height: 9,
    borderRadius: radii.round,
    backgroundColor: colors.red_1,
  },
});
