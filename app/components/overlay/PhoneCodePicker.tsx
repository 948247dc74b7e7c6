/*
 * Looks countries up by code in `worldCountries`, shows the selected one on a button and hands the
 * permitted ones to `CountriesPicker`. The only state kept here is whether the list is open. A
 * choice goes straight out through `onSelect`, so the button looks the same until a new
 * `countryCode` comes in.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import type { PhoneCountry } from '@/services/country';
import { worldCountries } from '@/services/worldCountries';
import { colors } from '@/theme';

import { CountriesPicker } from './CountriesPicker';

interface PhoneCodePickerProps {
  /** The selected country. The parent stores the choice and passes it back here. */
  countryCode: string;
  countryCodeOptions?: readonly string[]; // all countries without them
  onSelect?: (country: PhoneCountry) => void;
  disabled?: boolean;
  testID?: string;
}

/** The flag and dial code in front of a phone number. A tap opens the list of countries. */
export function PhoneCodePicker({
  countryCode,
  countryCodeOptions,
  onSelect,
  disabled = false,
  testID,
}: PhoneCodePickerProps) {
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // With an unknown code all three are undefined: the button can still be pressed, but shows
  // neither flag nor number and has no `aria-label`.
  const { flag, label, phone } = worldCountries.get(countryCode) ?? {};
  // Keeps the order of the given codes and drops unknown ones, as `flatMap` flattens their empty
  // arrays away: three codes with one unknown give two countries. An empty `countryCodeOptions`
  // gives an empty list, not all countries.
  const countries = countryCodeOptions
    ? countryCodeOptions.flatMap((code) => worldCountries.get(code) ?? [])
    : [...worldCountries.values()];
  // With the `testID` "phone", the button gets "phone_picker_btn" and the dial code "phone"
  // itself. Selecting doesn't hide the list here; that happens when the picker calls `onClose`.
  return (
    <>
      <Touchable
        aria-label={label && `${label} ${phone}`}
        disabled={disabled}
        onPress={() => onToggleVisibility(true)}
        style={styles.button}
        testID={testID && `${testID}_picker_btn`}>
        <Text style={styles.flag}>{flag}</Text>
        <Text style={[styles.code, disabled && styles.faded]} testID={testID}>
          {phone}
        </Text>
        <Icon
          color={disabled ? colors.gray_5 : colors.gray_2}
          name="arrow-drop-down"
          set="material"
          size={14}
        />
      </Touchable>
      <CountriesPicker
        countries={countries}
        isVisible={isVisible}
        onClose={() => onToggleVisibility(false)}
        onSelect={(country) => onSelect?.(country)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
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
  faded: { opacity: 0.5 },
});
