import type { Control } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { FormField } from '@/components/controls/FormField';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { CountriesPicker } from '@/components/overlay/CountriesPicker';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { phoneCountries, type PhoneCountry } from '@/services/country';
import { colors } from '@/theme';
import { mobileRules } from '@/utils/formRules';

interface PhoneFormProps {
  control: Control<{ email: string; phone: string }>;
  country: PhoneCountry;
  onSelectCountry: (country: PhoneCountry) => void;
  onSubmit: () => void;
}

/** The field for a phone number, with the dial code to choose in front of it. */
export function PhoneForm({ control, country, onSelectCountry, onSubmit }: PhoneFormProps) {
  const { t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  return (
    <>
      <FormField
        autoComplete="tel-national"
        control={control}
        inputMode="numeric"
        leftIcon={
          <Touchable
            aria-label={`${country.label} ${country.phone}`}
            onPress={onToggleVisibility}
            style={styles.dialCode}
            testID="auth_phonecode_picker_btn">
            <Text style={styles.flag}>{country.flag}</Text>
            <Text style={styles.code} testID="auth_phonecode">
              {country.phone}
            </Text>
            <Icon set="material" name="arrow-drop-down" color={colors.gray_2} size={14} />
          </Touchable>
        }
        name="phone"
        onSubmitEditing={onSubmit}
        placeholder={t('authentication:PHONE_NUMBER')}
        rules={mobileRules}
        showsError={false}
        testID="auth_phone_input"
        withoutBlanks
      />
      <CountriesPicker
        countries={phoneCountries}
        isVisible={isVisible}
        onClose={() => onToggleVisibility(false)}
        onSelect={onSelectCountry}
      />
    </>
  );
}

const styles = StyleSheet.create({
  dialCode: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 6,
    paddingHorizontal: 14,
    borderRightWidth: 1,
    borderRightColor: colors.white,
  },
  flag: { fontSize: 20 },
  code: { fontSize: 16 },
});
