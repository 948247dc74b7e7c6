import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { colors, fonts } from '@/theme';

import { FocusOverlay, type CloseOverlay } from './FocusOverlay';

interface ConfirmationPopupProps {
  isVisible: boolean;
  title: string;
  message?: string | undefined;
  onClose: CloseOverlay;
  onConfirm: () => void;
  confirmTitle?: string | undefined;
  cancelTitle?: string | undefined;
  disabled?: boolean;
  isLoading?: boolean;
  closeIcon?: boolean;
}

/** Asks before something happens and stays open meanwhile: the holder closes it when it is done. */
export function ConfirmationPopup({
  isVisible,
  title,
  message,
  onClose,
  onConfirm,
  confirmTitle,
  cancelTitle,
  disabled,
  isLoading,
  closeIcon = true,
}: ConfirmationPopupProps) {
  const { t } = useTranslation();
  return (
    <FocusOverlay
      onClose={onClose}
      overlayStyle={styles.panel}
      showOverlay={isVisible}
      testID="confirmation_popup">
      {closeIcon && (
        <Touchable
          aria-label={t('general:GENERAL_CLOSE')}
          hitSlop={12}
          onPress={() => onClose(false)}
          style={styles.close}>
          <Icon set="material" name="close" color={colors.gray_11} />
        </Touchable>
      )}
      <Text style={styles.title} testID="popup_title">
        {title}
      </Text>
      {message ? (
        <Text style={styles.message} testID="popup_desc">
          {message}
        </Text>
      ) : null}
      <View style={styles.buttons}>
        <Button
          onPress={() => onClose(false)}
          style={styles.button}
          testID="popup_secondary_btn"
          title={cancelTitle ?? t('general:GENERAL_CANCEL')}
          variant="outline"
        />
        <Button
          disabled={disabled}
          isLoading={isLoading}
          onPress={onConfirm}
          style={styles.button}
          testID="popup_primary_btn"
          title={confirmTitle ?? t('general:GENERAL_CONFIRM')}
        />
      </View>
    </FocusOverlay>
  );
}

const styles = StyleSheet.create({
  panel: { width: '90%', maxWidth: 420, padding: 20 },
  close: { alignSelf: 'flex-end' },
  title: { fontFamily: fonts.lato.bold, fontSize: 18, lineHeight: 24, textAlign: 'center' },
  message: { marginTop: 8, color: colors.gray_2, lineHeight: 20, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1 },
});
