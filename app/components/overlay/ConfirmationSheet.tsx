import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { fonts } from '@/theme';

import { BottomSheet } from './BottomSheet';
import { FocusOverlay, type CloseOverlay } from './FocusOverlay';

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
  title,
  desc,
  confirmTitle = 'Confirm',
  cancelTitle,
  isLoading,
  display = 'sheet',
}: ConfirmationSheetProps) {
  const { t } = useTranslation();
  const isSheet = display === 'sheet';
  const look = isSheet ? { titleStyle: styles.capitals } : { style: styles.sideBySide };
  const confirm = (
    <Button
      {...look}
      isLoading={isLoading}
      onPress={() => {
        onConfirm();
        onClose(false);
      }}
      title={confirmTitle}
    />
  );
  const cancel = (
    <Button
      {...look}
      onPress={() => onClose(false)}
      title={cancelTitle || t('general:GENERAL_CANCEL')}
      variant="outline"
    />
  );

  if (isSheet)
    return (
      <BottomSheet isVisible={isVisible} onClose={onClose}>
        <View style={styles.sheet}>
          <Text style={styles.title}>{title}</Text>
          {confirm}
          {cancel}
        </View>
      </BottomSheet>
    );
  return (
    <FocusOverlay
      onBackdropPress={onClose}
      onClose={onClose}
      onRequestClose={onClose}
      overlayStyle={styles.popup}
      showOverlay={isVisible}>
      <Text style={styles.title}>{title}</Text>
      {desc}
      <View style={styles.row}>
        {cancel}
        {confirm}
      </View>
    </FocusOverlay>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 20, gap: 12 },
  popup: { width: '80%', maxWidth: 420, padding: 20, borderRadius: 16, gap: 12 },
  title: {
    marginVertical: 8,
    fontFamily: fonts.lato.bold,
    fontSize: 17,
    lineHeight: 23,
    textAlign: 'center',
  },
  capitals: { textTransform: 'uppercase' },
  row: { flexDirection: 'row', gap: 12, marginTop: 8 },
  sideBySide: { flex: 1 },
});
