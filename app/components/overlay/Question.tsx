/*
 * Lays out a title, an optional message and two buttons, without any state of its own. Whatever
 * renders it decides what the answers do, when they are disabled and when the question goes. Side
 * by side, cancelling comes first; in a sheet, the confirming answer stands on top.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors, textStyles } from '@/theme';

interface QuestionProps {
  title: ReactNode;
  /**
   * A string gets its style and test ID here. Any other node is rendered as it is and has to bring
   * its own.
   */
  message?: ReactNode;
  confirmTitle: string;
  onConfirm: () => void;
  cancelTitle?: string | undefined;
  onCancel: () => void;
  /**
   * Independent of `disabled` and `isLoading`: cancelling stays possible during loading unless
   * this is set.
   */
  cancelDisabled?: boolean | undefined;
  disabled?: boolean | undefined; // only the confirming answer
  isLoading?: boolean | undefined;
  /** Puts the answers below each other, as in sheets. */
  isSheet?: boolean;
}

/** A question with its two answers. Long words scroll where there is little space; the answers stay in reach. */
export function Question({
  title,
  message,
  confirmTitle,
  onConfirm,
  cancelTitle,
  onCancel,
  cancelDisabled,
  disabled,
  isLoading,
  isSheet = false,
}: QuestionProps) {
  const { t } = useTranslation();
  // Spread into both buttons, so that they match: equal widths in a row, capitals in a sheet.
  const look = isSheet ? { titleStyle: styles.capitals } : { style: styles.half };
  // Made once and placed before or after the confirming button below. `||` instead of `??` lets an
  // empty `cancelTitle` fall back to the translated word as well.
  const cancel = (
    <Button
      {...look}
      disabled={cancelDisabled}
      onPress={onCancel}
      testID="popup_secondary_btn"
      title={cancelTitle || t('general:GENERAL_CANCEL')}
      variant="outline"
    />
  );
  return (
    <View style={styles.question}>
      <ScrollView alwaysBounceVertical={false} style={styles.words}>
        <Text role="heading" style={styles.title} testID="popup_title">
          {title}
        </Text>
        {typeof message === 'string' ? (
          <Text style={styles.message} testID="popup_desc">
            {message}
          </Text>
        ) : (
          message
        )}
      </ScrollView>
      <View style={[styles.answers, !isSheet && styles.row]}>
        {!isSheet && cancel}
        <Button
          {...look}
          disabled={disabled}
          isLoading={isLoading}
          onPress={onConfirm}
          testID="popup_primary_btn"
          title={confirmTitle}
        />
        {isSheet && cancel}
      </View>
    </View>
  );
}

/**
 * With `flexGrow: 0` the scroll view is only as high as its words. Where space is short,
 * `question` shrinks and the scroll view with it, while the answers keep their height.
 */
const styles = StyleSheet.create({
  question: { flexShrink: 1, gap: 20, padding: 20 },
  words: { flexGrow: 0 },
  title: { ...textStyles.title, textAlign: 'center' },
  message: { marginTop: 8, color: colors.gray_2, lineHeight: 20, textAlign: 'center' },
  answers: { gap: 12 },
  row: { flexDirection: 'row' },
  half: { flex: 1, paddingHorizontal: 8 }, // for long words on small phones
  capitals: { textTransform: 'uppercase' },
});
