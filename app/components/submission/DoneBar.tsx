/*
 * Puts a right-aligned button in a `KeyboardBar`, and pressing it dismisses the keyboard. Bar and
 * text field are tied together by nothing but the id, so both sides must use the same string.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { useTranslation } from '@/i18n';
import { dismissKeyboard } from '@/platform/keyboard';
import { KeyboardBar } from '@/platform/KeyboardBar';
import { colors, styling } from '@/theme';

/**
 * The default id. Fields that take it from here stay matched with a bar rendered without an `id`.
 */
export const KEYBOARD_BAR = 'form-submission';

/** Closes the keyboard of the fields whose `inputAccessoryViewID` is this id. */
export function DoneBar({ id = KEYBOARD_BAR }: { id?: string }) {
  const { t } = useTranslation();
  return (
    <KeyboardBar id={id}>
      <View style={styles.bar}>
        <Button
          onPress={() => dismissKeyboard()}
          testID="ios_accessory_done_btn"
          title={t('general:GENERAL_DONE')}
          variant="link"
        />
      </View>
    </KeyboardBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'flex-end',
    paddingHorizontal: styling.margin,
    backgroundColor: colors.white_2,
  },
});
