/*
 * Collects text in a field that empties itself when the text is handed over. The draft lives in
 * `useTypedText`; this component adds the focus state, a way to clear the field and a sample for
 * the empty state. Typing and clearing both pass through `type`, so the draft and the parent hear
 * of the same changes.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { InputField } from '@/components/controls/InputField';
import { useTranslation } from '@/i18n';
import { dismissKeyboard } from '@/platform/keyboard';
import { colors, styling, textStyles } from '@/theme';

import { useTypedText } from './useTypedText';

interface EntryFieldProps {
  label: string;
  placeholder: string;
  /**
   * Gets the raw text, line breaks included. It can be empty, since leaving an untouched field
   * commits too.
   */
  onEnter: (text: string) => unknown;
  /**
   * Clearing calls it with an empty text, but a commit that empties the field doesn't.
   */
  onType?: (text: string) => void; // before it is entered
  isWrong?: boolean;
  autoFocus?: boolean;
  /** An example that shows in the empty field. */
  sample?: ReactNode;
  isLarge?: boolean;
}

/** Takes a whole list, one row a line, typed or pasted. */
export function EntryField({
  label,
  placeholder,
  onEnter,
  onType,
  isWrong = false,
  autoFocus = false,
  sample,
  isLarge = false,
}: EntryFieldProps) {
  const { t } = useTranslation();
  const [isFocused, setFocused] = useState(false);
  const { text, commit, inputProps, ...typed } = useTypedText('', onEnter);
  const type = (next: string) => {
    typed.type(next);
    onType?.(next);
  };
  const clear = () => {
    // Emptied before the keyboard closes, so that a commit set off by the lost focus can't enter
    // the discarded text.
    type('');
    dismissKeyboard();
  };
  // The placeholder is blank while the sample shows, as both take the same place.
  const showsSample = sample !== undefined && !isFocused && text === '';
  return (
    <View>
      <InputField
        {...inputProps}
        aria-label={label}
        autoFocus={autoFocus}
        grows
        isWrong={isWrong}
        multiline
        onBlur={() => {
          setFocused(false);
          // This handler replaces the one spread from `inputProps`, so it has to call it;
          // otherwise leaving the field wouldn't commit.
          inputProps.onBlur();
        }}
        onChangeText={type}
        onFocus={() => setFocused(true)}
        placeholder={showsSample ? '' : placeholder}
        rightIcon={
          text !== '' && (
            <View style={[styles.icons, isLarge && styles.column]}>
              <IconButton
                color={colors.gray_11}
                icon={{ set: 'material', name: 'cancel' }}
                label={t('general:GENERAL_CLEAR')}
                onPress={clear}
                size={20}
              />
              <IconButton
                color={colors.red_4}
                icon={{ set: 'material', name: 'check' }}
                label={t('general:GENERAL_DONE')}
                onPress={() => void commit()}
              />
            </View>
          )
        }
        style={[styles.input, isLarge && styles.large]}
      />
      {showsSample && <View style={styles.sample}>{sample}</View>}
    </View>
  );
}

/**
 * The sample lies over the input but lets touches through, so a tap on it still reaches the field.
 */
const styles = StyleSheet.create({
  input: { ...textStyles.reading, minHeight: styling.touch, textAlignVertical: 'top' },
  large: { minHeight: 180 },
  icons: { flexDirection: 'row', alignSelf: 'flex-start' },
  column: { flexDirection: 'column' },
  sample: {
    ...StyleSheet.absoluteFill,
    paddingHorizontal: 15,
    paddingVertical: 12,
    pointerEvents: 'none',
  },
});
