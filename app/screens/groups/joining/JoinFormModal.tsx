/*
 * Shows the sheet in which the user enters a phone number to ask for a place in a group. It has no
 * props: a request button sends the group's id over the event bus, and `form.show` receives it.
 * The values, the submitting and the success step all live in the phone form hook, while this code
 * connects them to the sheet and the input. The success modal is mounted next to it, so a screen
 * needs just one element for both.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { InputField } from '@/components/controls/InputField';
import { Text } from '@/components/controls/Text';
import { PhoneCodePicker } from '@/components/overlay/PhoneCodePicker';
import { useTranslation } from '@/i18n';
import { JOIN_GROUP_EVENTS } from '@/services/eventBus';
import { colors, radii, styling, textStyles } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

import { FormSheet } from './FormSheet';
import { SuccessSubmitModal } from './SuccessSubmitModal';
import { useFocusedBusEvent } from './useFocusedBusEvent';
import { usePhoneForm } from './usePhoneForm';

/**
 * Worked out once, when the module loads. A window 740 high gets no disc, one of 750 does.
 */
const hasDisc = windowHeight >= 750; // above the keyboard of a smaller phone only the form fits

/** Asks to join a group. The request buttons open it by an event. */
function JoinFormModal() {
  const { t } = useTranslation();
  const form = usePhoneForm();
  // The event's payload, the group's id, goes straight to `form.show`, so the two have to agree on
  // their argument.
  useFocusedBusEvent(JOIN_GROUP_EVENTS.SHOW_JOIN_GROUP_FORM, form.show);
  // Hiding by event also clears what was typed, whereas the sheet's own back button calls only
  // `form.hide`.
  useFocusedBusEvent(JOIN_GROUP_EVENTS.HIDE_JOIN_GROUP_FORM, () => {
    form.resetForm();
    form.hide();
  });
  // The keyboard's submit key follows the same rule as the button: while the form can't be sent,
  // it has no handler.
  return (
    <FormSheet
      form={form}
      onGone={form.showSuccess}
      send={t('joinGroup:REQUEST_TO_JOIN')}
      title={t('joinGroup:FORM_JOIN_TITLE')}>
      {hasDisc && (
        <View style={styles.disc}>
          <Icon color={colors.white} name="whatsapp" set="fontAwesome" size={36} />
        </View>
      )}
      <Text style={styles.text}>{t('joinGroup:FORM_JOIN_DESC')}</Text>
      <InputField
        autoComplete="tel-national"
        inputMode="numeric"
        leftIcon={
          <PhoneCodePicker
            countryCode={form.phoneCountryCode.value}
            onSelect={form.setPhoneCountryCode}
          />
        }
        onChangeText={form.setPhoneNum}
        onSubmitEditing={form.isSubmitDisabled ? undefined : () => void form.onSubmit()}
        placeholder={t('joinGroup:PHONE_NO_PLACEHOLDER')}
        testID="phone_input"
        value={form.phoneNum}
      />
    </FormSheet>
  );
}

/** Every screen with request buttons needs this. */
export const JoinGroupForms = () => (
  <>
    <JoinFormModal />
    <SuccessSubmitModal />
  </>
);

const styles = StyleSheet.create({
  disc: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: radii.round,
    backgroundColor: colors.green_12,
  },
  text: { ...textStyles.reading, marginBottom: styling.gap / 2, textAlign: 'center' },
});
