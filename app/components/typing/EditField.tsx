/*
 * Edits one text in place. `useTypedText` keeps the draft, beginning with the given text, and
 * hands it to `onDone`. The return key, the icon button and the loss of focus all end in the same
 * commit, so there is no way here to leave without handing the text over.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { InputField } from '@/components/controls/InputField';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors, coralWords, fonts, textStyles } from '@/theme';

import { useTypedText } from './useTypedText';

interface EditFieldProps {
  label: string;
  text: string;
  placeholder: string;
  onDone: (text: string) => unknown;
  error: string | undefined;
  isHolding: boolean;
}

/** The text field that replaces a row while it is edited. */
export function EditField({
  label,
  text: first,
  placeholder,
  onDone,
  error,
  isHolding,
}: EditFieldProps) {
  const { t } = useTranslation();
  const holder = useRef<View>(null);
  // With a holder, the draft is registered as one that the page has to wait for.
  const { text, commit, inputProps } = useTypedText(first, onDone, isHolding ? holder : undefined);
  // The cross doesn't cancel: it shows while the text equals `first`, and commits that unchanged
  // text. `collapsable` is off because Android may otherwise drop the native view that the ref
  // needs.
  return (
    <View collapsable={false} ref={holder} style={styles.field}>
      <Text style={styles.label}>{label}</Text>
      <InputField
        {...inputProps}
        aria-label={label}
        autoFocus
        blurOnSubmit // its return key ends the edit
        errorMessage={error}
        grows
        multiline
        onSubmitEditing={() => void commit()}
        placeholder={placeholder}
        returnKeyType="done"
        rightIcon={
          <IconButton
            color={colors.red_4}
            icon={{ set: 'material', name: text === first ? 'close' : 'check' }}
            label={t(text === first ? 'general:GENERAL_CLOSE' : 'general:GENERAL_DONE')}
            onPress={() => void commit()}
          />
        }
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, gap: 6, paddingVertical: 8 },
  label: { ...textStyles.small, color: coralWords, fontFamily: fonts.lato.bold },
  input: textStyles.reading,
});
