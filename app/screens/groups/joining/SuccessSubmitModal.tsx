/*
 * Shows a sheet of thanks when `SHOW_SUCCESS_JOIN_GROUP` arrives on the event bus. `usePhoneForm`
 * emits that event from `showSuccess`, after its own form has closed, so the two don't overlap.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { JOIN_GROUP_EVENTS } from '@/services/eventBus';
import { colors, styling, textStyles } from '@/theme';

import { useFocusedBusEvent } from './useFocusedBusEvent';

/** Confirms that a request was sent, and says how the answer will come. */
export function SuccessSubmitModal() {
  const { t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // Several group pages can be mounted at once. Listening through the focused page keeps the ones
  // beneath it from opening a sheet of their own.
  useFocusedBusEvent(JOIN_GROUP_EVENTS.SHOW_SUCCESS_JOIN_GROUP, () => onToggleVisibility(true));
  // Shared by the button and both close callbacks of the sheet, so each way out leaves the same
  // state.
  const close = () => onToggleVisibility(false);
  return (
    <BottomSheet isVisible={isVisible} onClose={close} onRequestClose={close} staysOpen>
      <View style={styles.column}>
        <Picture
          fit="contain"
          source={require('@/assets/images/startup/allow_notifications.webp')}
          style={styles.picture}
        />
        <Text style={styles.text}>{t('joinGroup:FORM_THANK_YOU')}</Text>
        <Button onPress={close} style={styles.button} title={t('joinGroup:GOT_IT')} />
      </View>
    </BottomSheet>
  );
}

/**
 * `column` centers its children, so the button needs `stretch` to get the full width.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: styling.margin, padding: styling.margin },
  picture: { width: 135, height: 135, backgroundColor: colors.transparent },
  text: { ...textStyles.reading, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
