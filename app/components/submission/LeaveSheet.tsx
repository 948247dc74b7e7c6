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
  leave?: () => void;
}

/** Asks what becomes of a form that the user leaves. */
export function LeaveSheet({
  isVisible,
  onClose,
  onSave,
  onDiscard,
  discardLabel = 'submission:SUBMISSION_DISCARD_CHANGES',
  leave,
}: LeaveSheetProps) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const leaveAfter = (step: () => void) => () => {
    step();
    (leave ?? goBack)();
  };
  return (
    <ActionSheet
      isVisible={isVisible}
      onClose={onClose}
      options={[
        {
          label: t('submission:SUBMISSION_SAVE_AS_DRAFT'),
          onPress: leaveAfter(onSave),
          testID: 'sheet_save_draft_btn',
        },
        {
          label: t(discardLabel),
          onPress: leaveAfter(onDiscard),
          isWarning: true,
          testID: 'sheet_discard_btn',
        },
      ]}
    />
  );
}
