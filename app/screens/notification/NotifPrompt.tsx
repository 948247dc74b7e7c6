/*
 * Shows a title, an explanation and a button as long as the permission hook doesn't report
 * approval. The button passes the request to the same hook, so the prompt keeps no state of its
 * own: it goes when `approved` turns true and the component renders again.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { useCheckNotificationPermission } from '@/hooks/notifications/useCheckNotificationPermission';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';

/** Asks for the permission to tell of news, until it is given. */
export function NotifPrompt() {
  const { t } = useTranslation();
  const { approved, requestNotifPermission } = useCheckNotificationPermission();
  // The hooks stand above this return, so that they run in the same order whether or not the
  // prompt shows.
  if (approved) return null;
  return (
    <View style={styles.prompt}>
      <Text style={styles.title}>{t('notification:NOTIFICATION_PROMPT_TITLE')}</Text>
      <Text style={styles.text}>{t('notification:NOTIFICATION_PROMPT_DESC')}</Text>
      <Button
        onPress={() => void requestNotifPermission()}
        style={styles.button}
        title={t('notification:TURN_ON_NOTIF')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: {
    gap: 4,
    padding: styling.margin,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_24,
  },
  title: { ...textStyles.title, textAlign: 'center' },
  text: { ...textStyles.text, textAlign: 'center' },
  button: { marginTop: 12 },
});
