/*
 * Draws the two lines that head a step: the title with an optional mark and extra content beside
 * it, then the hint with room for a button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors, fonts, styling, textStyles } from '@/theme';

interface StepHeadingProps {
  title: string;
  /**
   * Drawn inside a `Text`, so it must be something that a `Text` can hold.
   */
  hint: ReactNode;
  isWrong?: boolean; // the hint says what is missing
  isOptional?: boolean;
  info?: ReactNode; // beside the title
  aside?: ReactNode; // below, at the right
}

/** The heading of a wizard's step. */
export function StepHeading({
  title,
  hint,
  isWrong = false,
  isOptional = false,
  info,
  aside,
}: StepHeadingProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.heading}>
      <View style={[styles.line, styles.top]}>
        <Text role="heading" style={styles.title}>
          {title}
          {isOptional && <Text style={styles.optional}> ({t('general:GENERAL_OPTIONAL')})</Text>}
        </Text>
        {info}
      </View>
      <View style={styles.line}>
        <Text style={[styles.hint, isWrong && styles.wrong]}>{hint}</Text>
        {aside}
      </View>
    </View>
  );
}

/**
 * `top` follows `line` in the style list, so its height replaces the 30 given there. The hint's
 * `flex: 1` takes the free width and pushes `aside` to the right, while the title merely shrinks,
 * which keeps `info` right next to it.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 4, minHeight: 30 },
  top: { minHeight: styling.touch }, // with `info` or without
  title: { ...textStyles.heading, flexShrink: 1, color: colors.black_1 },
  optional: { ...textStyles.text, color: colors.gray_11, fontFamily: fonts.lato.regular },
  hint: { ...textStyles.text, flex: 1, color: colors.gray_2 },
  wrong: { color: colors.red_17 },
});
