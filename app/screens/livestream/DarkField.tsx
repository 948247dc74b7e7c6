/*
 * Wraps InputField in light-on-dark colours: the placeholder colour stands before the spread, so a
 * caller can replace it, while errorColor, fieldStyle and style come after it and win over the
 * caller's.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { InputField } from '@/components/controls/InputField';
import { colors, hexAlpha } from '@/theme';

/** A field on one of the dark sheets. */
export const DarkField = (props: ComponentProps<typeof InputField>) => (
  <InputField
    placeholderTextColor={colors.gray_18}
    {...props}
    errorColor={colors.red_10}
    fieldStyle={styles.field}
    style={styles.text}
  />
);

const styles = StyleSheet.create({
  field: { backgroundColor: colors.white + hexAlpha[10] },
  text: { color: colors.white },
});
