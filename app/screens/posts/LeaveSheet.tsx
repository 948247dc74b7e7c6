/*
 * Offers to save or discard a form through an action sheet, and goes back after either choice.
 * Closing the sheet without a choice only calls `onClose`, so the form stays.
 */
import { ActionSheet } from '@/components/overlay/ActionSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation, type TextKey } from '@/i18n';

interface LeaveSheetProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  onSave: () => void;
  onDiscard: () => void;
  discardLabel?: TextKey;
}

/** Asks what becomes of a form that the user leaves. */
export function LeaveSheet({
  isVisible,
  onClose,
  onSave,
  onDiscard,
  discardLabel = 'submission:SUBMISSION_DISCARD_CHANGES',
}: LeaveSheetProps) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  // Returns the press handler of an option. The step runs first but isn't awaited, so work that it
  // starts may still be going on when the screen is left.
  const leaveAfter = (step: () => void) => () => {
    step();
    goBack();
  };
  return (
    <ActionSheet
      isVisible={isVisible}
      onClose={onClose}
      options={[
        { label: t('submission:SUBMISSION_SAVE_AS_DRAFT'), onPress: leaveAfter(onSave) },
        { label: t(discardLabel), onPress: leaveAfter(onDiscard), isWarning: true },
      ]}
    />
  );
}
