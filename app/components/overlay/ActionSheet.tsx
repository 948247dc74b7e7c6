/*
 * Lists options in a bottom sheet and holds back the chosen one until the sheet has gone. A tap on
 * an option, on Cancel or above the sheet goes through `choose`, which asks the parent to close.
 * When the sheet reports that it is gone, the kept choice runs, and then the parent's own
 * `onGone`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { colors, coralWords, fonts, textStyles } from '@/theme';

import { BottomSheet } from './BottomSheet';
import type { CloseOverlay } from './FocusOverlay';
import { useRunAfterClose } from './useRunAfterClose';

export interface ActionSheetOption {
  /**
   * Also the key in the list, so two options of one sheet can't share a label.
   */
  label: string;
  onPress: () => void;
  isWarning?: boolean;
  testID?: string;
}

interface ActionSheetProps {
  /**
   * The parent owns this and has to lower it when `onClose` is called: a choice waits for the
   * sheet to go.
   */
  isVisible: boolean;
  onClose: CloseOverlay;
  onGone?: (() => void) | undefined; // after the choice has run
  options: ActionSheetOption[];
  title?: string;
  children?: ReactNode; // shown above the options, a text field for instance
  testID?: string;
}

/** Choices at the bottom edge with Cancel below them. A choice runs once the sheet is gone, so it may open the next one. */
export function ActionSheet({
  isVisible,
  onClose,
  onGone,
  options,
  title,
  children,
  testID,
}: ActionSheetProps) {
  const { t } = useTranslation();
  // With an argument `choose` closes and keeps the action for later; without one it just closes,
  // as for Cancel.
  const { choose, onGone: runChoice } = useRunAfterClose(onClose);
  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={() => choose()}
      onGone={() => {
        // The choice comes first, so that `onGone` can rely on its effects, for instance to clear
        // a text field that the choice still reads.
        runChoice();
        onGone?.();
      }}
      onRequestClose={() => choose()}
      testID={testID}>
      {title !== undefined && <Text style={styles.title}>{title}</Text>}
      {children}
      <ScrollView bounces={false} style={styles.options}>
        {options.map((option) => (
          <Touchable
            key={option.label}
            onPress={() => choose(option.onPress)}
            style={styles.option}
            testID={option.testID}>
            <Text style={[styles.label, option.isWarning && styles.warning]}>{option.label}</Text>
          </Touchable>
        ))}
      </ScrollView>
      <View style={styles.gap} />
      <Touchable onPress={() => choose()} style={styles.option} testID="sheet_cancel_btn">
        <Text style={[styles.label, styles.cancel]}>{t('general:GENERAL_CANCEL')}</Text>
      </Touchable>
    </BottomSheet>
  );
}

/**
 * Without growth the scrolling list is only as high as its options, and a short sheet stays short.
 */
const styles = StyleSheet.create({
  title: {
    paddingHorizontal: 24,
    paddingTop: 18,
    paddingBottom: 12,
    color: colors.gray_11,
    textAlign: 'center',
  },
  options: { flexGrow: 0 },
  option: {
    minHeight: 54,
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.gray_12,
  },
  label: { ...textStyles.reading, textAlign: 'center' },
  warning: { color: coralWords },
  gap: { height: 8, backgroundColor: colors.white_6 },
  cancel: { color: colors.blue_3, fontFamily: fonts.lato.bold },
});
