/*
 * Gives the confirmation popup fixed texts for leaving with unsaved changes. The caller controls
 * its visibility and does the leaving in onConfirm.
 */
import type { ComponentProps } from 'react';

import { ConfirmationPopup } from '@/components/overlay/ConfirmationPopup';
import { useTranslation } from '@/i18n';

/**
 * Taken from the popup's own props, so the signatures follow it when they change there.
 */
type UnsavedQuestionProps = Pick<
  ComponentProps<typeof ConfirmationPopup>,
  'isVisible' | 'onClose' | 'onConfirm'
>;

/** Asks whether a page may be left with what was written there. */
export function UnsavedQuestion(props: UnsavedQuestionProps) {
  const { t } = useTranslation();
  return (
    <ConfirmationPopup
      {...props}
      cancelTitle={t('livestream:UNSAVED_STAY')}
      confirmTitle={t('livestream:UNSAVED_LEAVE')}
      message={t('livestream:UNSAVED_CHANGES_TEXT')}
      title={t('livestream:UNSAVED_CHANGES_TITLE')}
    />
  );
}
