/*
 * Shows a question in a bottom sheet and sends the request when it is confirmed. While the request
 * runs, the buttons are disabled and a panel shows that it is being saved. The parent holds the
 * visibility and the blocked state; the popup itself only remembers that it is saving.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { useBlocking } from '@/hooks/api/blocking';
import { useTranslation } from '@/i18n';
import { fonts } from '@/theme';

import { BottomSheet } from './BottomSheet';
import type { CloseOverlay } from './FocusOverlay';
import { Question } from './Question';
import { SavingPanel } from './SavingPanel';

interface BlockConfirmPopupProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  id: number;
  name: string;
  blocked: boolean; // then it offers to unblock
}

/** Asks before another user is blocked or unblocked, and does it. */
export function BlockConfirmPopup({
  isVisible,
  onClose,
  id,
  name,
  blocked,
}: BlockConfirmPopupProps) {
  const { t } = useTranslation();
  const { onBlock } = useBlocking(blocked);
  const [isSaving, setSaving] = useState(false); // until the sheet is gone
  // One word serves as the button's title and as the start of the heading.
  const action = t(blocked ? 'profile:PROFILE_UNBLOCK' : 'profile:PROFILE_BLOCK');

  // The sheet stays open until the request has ended. `isSaving` isn't reset here but in `onGone`:
  // otherwise the button would work again while the sheet slides out, and a second tap would send
  // another request.
  const confirm = async () => {
    setSaving(true);
    await onBlock(id);
    onClose(false);
  };

  return (
    <BottomSheet isVisible={isVisible} onClose={onClose} onGone={() => setSaving(false)}>
      <Question
        confirmTitle={action}
        disabled={isSaving}
        isSheet
        message={t(
          blocked ? 'profile:PROFILE_UNBLOCK_POPUP_MESSAGE' : 'profile:PROFILE_BLOCK_POPUP_MESSAGE'
        )}
        onCancel={() => onClose(false)}
        onConfirm={() => void confirm()}
        title={
          <Text style={styles.title}>
            {action} <Text style={styles.name}>{name}</Text> ?
          </Text>
        }
      />
      {isSaving && <SavingPanel />}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: fonts.lato.regular },
  name: { fontFamily: fonts.lato.bold },
});
