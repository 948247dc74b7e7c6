/*
 * Puts a label above an input field and, if a longest length is given, a counter inside it. The
 * label doubles as placeholder and accessible name, and other props go on to the input after the
 * defaults, so a caller can replace them.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { InputField } from '@/components/controls/InputField';
import { Text } from '@/components/controls/Text';
import { KEYBOARD_BAR } from '@/components/submission/DoneBar';
import { colors, fonts, styling, textStyles } from '@/theme';

interface ProfileFieldProps extends ComponentProps<typeof InputField> {
  label: string;
  longest?: number; // counts what is typed
}

/** A field of the profile under its name. */
export function ProfileField({ label, longest, value = '', ...props }: ProfileFieldProps) {
  // The limit itself is still allowed: with longest 30, a count of 30/30 stays grey and 31/30
  // turns red. The count only warns; it doesn't stop the typing.
  const isTooLong = longest !== undefined && value.length > longest;
  return (
    <View style={styles.field}>
      <Text style={styles.label}>{label}</Text>
      <InputField
        aria-label={label}
        inputAccessoryViewID={KEYBOARD_BAR}
        placeholder={label}
        rightIcon={
          longest && (
            <Text
              style={[
                styles.count,
                isTooLong && styles.wrong,
              ]}>{`${value.length}/${longest}`}</Text>
          )
        }
        value={value}
        {...props}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { paddingHorizontal: styling.margin },
  label: { ...textStyles.small, marginBottom: 6, fontFamily: fonts.lato.bold },
  count: { ...textStyles.small, paddingRight: 14, color: colors.gray_2 },
  wrong: { color: colors.red_17 },
});
