/*
 * Joins a dial code picker and a number field into one input. The number lives in the parent's
 * form through `control`, while the chosen country is the parent's own state and comes back as a
 * prop.
 */
import type { Control } from 'react-hook-form';

import { FormField } from '@/components/controls/FormField';
import { PhoneCodePicker } from '@/components/overlay/PhoneCodePicker';
import { useTranslation } from '@/i18n';
import { phoneCountries, type PhoneCountry } from '@/services/country';
import { mobileRules } from '@/utils/formRules';

interface PhoneFormProps {
  /**
   * The form type also has an address, because one form serves both ways to sign in. Only `phone`
   * is used here.
   */
  control: Control<{ email: string; phone: string }>;
  country: PhoneCountry;
  onSelectCountry: (country: PhoneCountry) => void;
  onSubmit: () => void;
}

/**
 * Built once at module load, so the picker gets the same array in each render. It limits the
 * choice to the countries in `phoneCountries`.
 */
const signInCountries = phoneCountries.map(({ value }) => value);

/** The field for a phone number, with the dial code to choose in front of it. */
export function PhoneForm({ control, country, onSelectCountry, onSubmit }: PhoneFormProps) {
  const { t } = useTranslation();
  return (
    <FormField
      autoComplete="tel-national"
      control={control}
      inputMode="numeric"
      leftIcon={
        <PhoneCodePicker
          countryCode={country.value}
          countryCodeOptions={signInCountries}
          onSelect={onSelectCountry}
          testID="auth_phonecode"
        />
      }
      name="phone"
      onSubmitEditing={onSubmit}
      placeholder={t('authentication:PHONE_NUMBER')}
      rules={mobileRules}
      showsError={false}
      testID="auth_phone_input"
      withoutBlanks
    />
  );
}
