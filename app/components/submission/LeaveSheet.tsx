/*
 * Offers two ways out of a form, saving it as a draft or discarding it, and then leaves the page.
 * Both options end in the same `go`, but saving may fail, and then the user stays on the form and
 * sees a toast. The caller owns the visibility as well as the saving and discarding.
 */
import { ActionSheet } from '@/components/overlay/ActionSheet';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslation, type TextKey } from '@/i18n';
import { showToast } from '@/services/toast';

interface LeaveSheetProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  /**
   * May return a promise, which is awaited. It has to throw or reject to keep the user here; a
   * returned `false` counts as saved.
   */
  onSave: () => unknown; // who can't save stays
  onDiscard: () => void;
  discardLabel?: TextKey;
  /**
   * Replaces the usual step back, for callers that must leave in another way.
   */
  leave?: () => void;
  onAnswered?: () => void;
}

/** Asks what becomes of a form that the user leaves. */
export function LeaveSheet({
  isVisible,
  onClose,
  onSave,
  onDiscard,
  discardLabel = 'submission:SUBMISSION_DISCARD_CHANGES',
  leave,
  onAnswered,
}: LeaveSheetProps) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const go = leave ?? goBack;
  const save = async () => {
    try {
      await onSave();
      go();
    } catch {
      showToast({ type: 'danger', message: t('toast:TOAST_CANNOT_SAVE_DRAFT') });
    }
  };
  // Isn't awaited, unlike saving: `onDiscard` runs first and the page is left right after it.
  const discard = () => {
    onDiscard();
    go();
  };
  return (
    <ActionSheet
      isVisible={isVisible}
      onClose={onClose}
      onGone={onAnswered}
      options={[
        {
          label: t('submission:SUBMISSION_SAVE_AS_DRAFT'),
          onPress: () => void save(),
          testID: 'sheet_save_draft_btn',
        },
        {
          label: t(discardLabel),
          onPress: discard,
          isWarning: true,
          testID: 'sheet_discard_btn',
        },
      ]}
    />
  );
}
