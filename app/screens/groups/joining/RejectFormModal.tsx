/*
 * Shows the sheet in which an admin writes why a request is turned down. The form's state comes in
 * as a prop, since the screen also uses it to mark the rows being rejected. Opening and closing go
 * through the event bus, so a row needs no reference to this sheet.
 */
import { StyleSheet } from 'react-native';

import { InputField } from '@/components/controls/InputField';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { REJECT_JOIN_GROUP_EVENTS } from '@/services/eventBus';
import { colors, fonts, textStyles } from '@/theme';

import { FormSheet } from './FormSheet';
import { useFocusedBusEvent } from './useFocusedBusEvent';
import type { useRejectForm } from './useRejectForm';

/** Asks for the reason that the person will read. */
export function RejectFormModal({ form }: { form: ReturnType<typeof useRejectForm> }) {
  const { t } = useTranslation();
  // `form.show` gets the event's payload directly, so it must accept what the sender emits.
  useFocusedBusEvent(REJECT_JOIN_GROUP_EVENTS.SHOW_REJECT_JOIN_GROUP_REQUEST_FORM, form.show);
  // This path empties the form as well as hiding it; the sheet's back button only hides it.
  useFocusedBusEvent(REJECT_JOIN_GROUP_EVENTS.HIDE_REJECT_JOIN_GROUP_REQUEST_FORM, () => {
    form.resetForm();
    form.hide();
  });
  return (
    <FormSheet
      form={form}
      send={t('joinGroup:SEND_REJECT_REASON')}
      title={t('joinGroup:REJECT_REQUEST')}>
      <Text style={styles.question}>{t('joinGroup:REJECT_QUESTION', { name: form.name })}</Text>
      <Text style={styles.text}>{t('joinGroup:REJECT_DESC')}</Text>
      <InputField
        multiline
        onChangeText={form.setReason}
        placeholder={t('joinGroup:REJECT_REASON_PLACEHOLDER')}
        style={styles.reason}
        testID="reject_reason_input"
        value={form.reason}
      />
    </FormSheet>
  );
}

/**
 * The fixed height leaves room for several lines. Android would otherwise centre the text
 * vertically, hence the alignment.
 */
const styles = StyleSheet.create({
  question: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  text: { ...textStyles.text, color: colors.gray_2 },
  reason: { height: 112, textAlignVertical: 'top' },
});
