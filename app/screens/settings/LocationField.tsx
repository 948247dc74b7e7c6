/*
 * A text field with a list of countries that floats below it while it has the focus. What is typed
 * narrows the list but stays free text; a press on a country puts its label in the field and ends
 * the focus.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { afterPress } from '@/platform/afterPress';
import { phoneCountries } from '@/services/country';
import { floating, radii, styling, textStyles } from '@/theme';

import { ProfileField } from './ProfileField';

const AFTER_PRESS = 10; // ms

interface LocationFieldProps {
  value: string;
  onChangeText: (text: string) => void;
}

/** Where the user lives, in their own words. It offers the countries that most users are from. */
export function LocationField({ value, onChangeText }: LocationFieldProps) {
  const { t } = useTranslation();
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  // The match ignores case and may be anywhere in the label: "MAN" would find "Germany". An empty
  // value matches every label, so the full list shows at first.
  const countries = phoneCountries.filter(({ label }) =>
    label.toLowerCase().includes(value.toLowerCase())
  );
  // Blurring hides the list only after afterPress resolves, since a list that is unmounted at once
  // could no longer receive the press that caused the blur. The raised zIndex lets the list lie
  // over the fields that follow.
  return (
    <View style={isFocused && styles.above}>
      <ProfileField
        label={t('profile:PROFILE_FIELD_LOCATION')}
        onBlur={() => void afterPress().then(() => setFocused(false))}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        ref={input}
        testID="profile_location"
        value={value}
      />
      {isFocused && countries.length > 0 && (
        <View style={styles.list}>
          {countries.map(({ label }) => (
            <Touchable
              key={label}
              onPress={() =>
                setTimeout(() => {
                  onChangeText(label);
                  input.current?.blur();
                  setFocused(false);
                }, AFTER_PRESS)
              }
              style={styles.country}>
              <Text style={textStyles.reading}>{label}</Text>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  list: {
    ...floating,
    position: 'absolute',
    top: '100%',
    left: styling.margin,
    right: styling.margin,
    marginTop: 4,
    borderRadius: radii.card,
  },
  country: { justifyContent: 'center', paddingHorizontal: 15 },
});
