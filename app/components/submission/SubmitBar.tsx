/*
 * Lays out a form's footer in one row: small right-aligned words on the left, the submit button on
 * the right. The button's props pass through untouched, so whether it is disabled is up to the
 * caller and doesn't follow from `missing`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { useTranslation, type TextKey } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';

interface SubmitBarProps extends Pick<
  ComponentProps<typeof Button>,
  'disabled' | 'isLoading' | 'onPress' | 'testID' | 'title'
> {
  note?: string;
  /**
   * A text key, translated here, whereas `note` comes as finished text. `false` means that nothing
   * is missing.
   */
  missing: TextKey | false; // the first missing field
}

/** The form's submit button. Beside it stands what is still missing. */
export function SubmitBar({ note, missing, ...button }: SubmitBarProps) {
  const { t } = useTranslation();
  // The `Text` for the missing field stays mounted while it is empty, because a live region
  // announces changes to what it holds.
  return (
    <View style={styles.bar}>
      <View style={styles.words}>
        {note && <Text style={styles.note}>{note}</Text>}
        <Text aria-live="polite" style={styles.note} testID="missing_line">
          {missing && t(missing)}
        </Text>
      </View>
      <Button {...button} style={styles.button} />
    </View>
  );
}

/**
 * The words take the free width but keep at least 84, so a long button title can't squeeze them
 * out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  words: { flex: 1, minWidth: 84 },
  button: { flexShrink: 1 }, // on small phones a long title wraps
  note: { ...textStyles.small, color: colors.gray_2, textAlign: 'right' },
});
