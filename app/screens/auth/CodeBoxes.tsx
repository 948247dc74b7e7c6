/*
 * Shows a code digit by digit while one nearly invisible text field on top takes the input. The
 * parent owns `code`: typed text goes through `change`, comes out as digits through `onChange`,
 * and returns as a prop that fills the boxes. The only state kept here is whether the field has
 * focus, which decides if a box is marked as current.
 */
import { useState, type Ref } from 'react';
import { StyleSheet, View, type TextInput as NativeTextInput } from 'react-native';

import { Text } from '@/components/controls/Text';
import { TextInput } from '@/components/controls/TextInput';
import { colors, radii, textStyles } from '@/theme';

interface CodeBoxesProps {
  length: number;
  code: string;
  onChange: (code: string) => void;
  isWrong: boolean; // the next digit begins a new code
  onSubmit: () => void;
  label: string;
  ref: Ref<NativeTextInput>;
}

/** A box for each digit of a code. One field lies over them all, so that pasting and autofill work. */
export function CodeBoxes({
  length,
  code,
  onChange,
  isWrong,
  onSubmit,
  label,
  ref,
}: CodeBoxesProps) {
  const [isFocused, setFocused] = useState(false);
  // Non-digits are dropped first, so a pasted "123 456" gives "123456". After a wrong code, digits
  // added at the end replace it: with "123456" and a typed 7, "1234567" becomes "7". Deleting
  // isn't appending, so "12345" stays for correction. Without `isWrong`, the cut to `length` drops
  // the seventh digit.
  const change = (text: string) => {
    const digits = text.replace(/\D/g, '');
    const isAppended = digits.length > code.length && digits.startsWith(code);
    onChange((isWrong && isAppended ? digits.slice(code.length) : digits).slice(0, length));
  };
  // The next box to fill, held at the last one when the code is full: for length 6, four digits
  // give index 4 and six give 5.
  const current = Math.min(code.length, length - 1);
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, index) => (
        <View
          key={index}
          style={[
            styles.box,
            isFocused && index === current && styles.current,
            isWrong && styles.wrong,
          ]}>
          <Text style={styles.digit}>{code[index]}</Text>
        </View>
      ))}
      <TextInput
        aria-label={label}
        autoComplete="one-time-code"
        caretHidden
        inputMode="numeric"
        onBlur={() => setFocused(false)}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onSubmitEditing={onSubmit}
        ref={ref}
        style={styles.input}
        value={code}
      />
    </View>
  );
}

/**
 * The field is the last child, so it lies over the boxes and takes their taps. Its opacity stays
 * above zero because iOS sends no touches to a fully transparent view.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  box: {
    flex: 1,
    maxWidth: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.red_19,
    borderRadius: radii.card,
    backgroundColor: colors.white,
  },
  current: { borderColor: colors.red_1 },
  wrong: { borderColor: colors.red_17 },
  digit: textStyles.heading,
  input: { ...StyleSheet.absoluteFill, color: colors.transparent, opacity: 0.02 },
});
