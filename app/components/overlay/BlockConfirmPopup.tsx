import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { blockUser, unblockUser } from '@/api/users';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { showToast } from '@/services/toast';
import { useAppDispatch } from '@/store';
import { updateProfileData } from '@/store/authentication';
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

const blocking = {
  request: blockUser,
  action: 'profile:PROFILE_BLOCK',
  message: 'profile:PROFILE_BLOCK_POPUP_MESSAGE',
  success: 'toast:TOAST_SUCCESS_BLOCK',
  failure: 'toast:TOAST_FAILED_BLOCK',
} as const;
const unblocking = {
  request: unblockUser,
  action: 'profile:PROFILE_UNBLOCK',
  message: 'profile:PROFILE_UNBLOCK_POPUP_MESSAGE',
  success: 'toast:TOAST_SUCCESS_UNBLOCK',
  failure: 'toast:TOAST_FAILED_UNBLOCK',
} as const;

/** Blocks or unblocks another user: asks, tells the server, keeps the new lists, says how it went. */
export function BlockConfirmPopup({
  isVisible,
  onClose,
  id,
  name,
  blocked,
}: BlockConfirmPopupProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isSaving, setSaving] = useState(false);
  const step = blocked ? unblocking : blocking;

  const confirm = async () => {
    setSaving(true);
    try {
      const { data } = await step.request(id);
      const { blocked: blockedIds, blocked_by } = data.blocked_by;
      dispatch(updateProfileData({ blocked: blockedIds, blocked_by }));
      showToast({ type: 'success', message: t(step.success) });
    } catch {
      showToast({ type: 'danger', message: t(step.failure) });
    }
    onClose(false);
  };

  return (
    <BottomSheet isVisible={isVisible} onClose={onClose} onGone={() => setSaving(false)}>
      <Question
        confirmTitle={t(step.action)}
        disabled={isSaving}
        isSheet
        message={t(step.message)}
        onCancel={() => onClose(false)}
        onConfirm={() => void confirm()}
        title={
          <Text style={styles.title}>
            {t(step.action)} <Text style={styles.name}>{name}</Text> ?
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
