/*
 * Builds one question and puts it into one of two frames, a bottom sheet or a centred pop-up.
 * Either answer closes it, so the parent only has to keep the visibility and act on a yes.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { BottomSheet } from './BottomSheet';
import { FocusOverlay, type CloseOverlay } from './FocusOverlay';
import { Question } from './Question';

interface ConfirmationSheetProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  onConfirm: () => void;
  title: string;
  desc?: ReactNode; // only in the modal form
  confirmTitle?: string;
  cancelTitle?: string;
  isLoading?: boolean;
  display?: 'sheet' | 'modal';
}

/** A yes-or-no question, at the bottom edge or as a small pop-up, that closes with either answer. */
export function ConfirmationSheet({
  isVisible,
  onClose,
  onConfirm,
  desc,
  confirmTitle = 'Confirm',
  display = 'sheet',
  ...words
}: ConfirmationSheetProps) {
  // Shared by both forms, so that they answer alike.
  const question = {
    ...words,
    confirmTitle,
    onCancel: () => onClose(false),
    // The action starts before the closing and isn't awaited; one that takes long goes on after
    // the question has gone.
    onConfirm: () => {
      onConfirm();
      onClose(false);
    },
  };
  if (display === 'sheet')
    return (
      <BottomSheet isVisible={isVisible} onClose={onClose}>
        <Question {...question} isSheet />
      </BottomSheet>
    );
  // Here a tap outside and the system's back action count as a no, too.
  return (
    <FocusOverlay
      onBackdropPress={onClose}
      onClose={onClose}
      onRequestClose={onClose}
      overlayStyle={styles.popup}
      showOverlay={isVisible}>
      <Question {...question} message={desc} />
    </FocusOverlay>
  );
}

const styles = StyleSheet.create({
  popup: { width: '80%' },
});
