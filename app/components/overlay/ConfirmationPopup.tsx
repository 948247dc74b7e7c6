/*
 * Shows a question in a pop-up in the middle of the page, with an optional cross in its corner.
 * The cross and Cancel both report `onClose(false)`, while confirming only calls `onConfirm`, so
 * visibility stays with the parent. Everything that isn't about the frame is handed on to the
 * question unchanged.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CloseButton } from '@/components/controls/CloseButton';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

import { FocusOverlay, type CloseOverlay } from './FocusOverlay';
import { Question } from './Question';

interface ConfirmationPopupProps {
  isVisible: boolean;
  title: ReactNode;
  message?: string | undefined;
  onClose: CloseOverlay;
  onConfirm: () => void;
  confirmTitle?: string | undefined;
  cancelTitle?: string | undefined;
  cancelDisabled?: boolean;
  disabled?: boolean;
  /**
   * For the parent to set while the action runs, since the pop-up doesn't track it.
   */
  isLoading?: boolean;
  closeIcon?: boolean;
  onRequestClose?: CloseOverlay; // without it the system's back action does nothing
}

/** Asks before an action and stays open while it runs. The parent closes it afterwards. */
export function ConfirmationPopup({
  isVisible,
  onClose,
  confirmTitle,
  closeIcon = true,
  onRequestClose,
  ...question
}: ConfirmationPopupProps) {
  const { t } = useTranslation();
  return (
    <FocusOverlay
      onClose={onClose}
      onRequestClose={onRequestClose}
      overlayStyle={styles.panel}
      showOverlay={isVisible}
      testID="confirmation_popup">
      {closeIcon && (
        <CloseButton color={colors.gray_11} onPress={() => onClose(false)} style={styles.close} />
      )}
      <Question
        {...question}
        confirmTitle={confirmTitle ?? t('general:GENERAL_CONFIRM')}
        onCancel={() => onClose(false)}
      />
    </FocusOverlay>
  );
}

/**
 * The negative margin pulls the question up by 20, so that the cross takes up less height of its
 * own.
 */
const styles = StyleSheet.create({
  panel: { width: '90%' },
  close: { alignSelf: 'flex-end', marginTop: 4, marginRight: 4, marginBottom: -20 },
});
