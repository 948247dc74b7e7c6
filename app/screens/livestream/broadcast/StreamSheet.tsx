/*
 * Wraps any content in a dark bottom sheet with a title row and a cross. Visibility belongs to the
 * caller: the cross and the sheet's own close request both end in `onClose`, and the sheet stays
 * until `isVisible` changes.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/components/controls/CloseButton';
import { Text } from '@/components/controls/Text';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { colors, styling, textStyles } from '@/theme';

/**
 * These props reach `BottomSheet` unchanged, so their types are taken from there and can't drift
 * apart.
 */
interface StreamSheetProps extends Pick<
  ComponentProps<typeof BottomSheet>,
  'children' | 'isVisible' | 'onClose' | 'onGone'
> {
  title: string;
  isCentred?: boolean;
  /**
   * Names the sheet and, with a suffix, its parts: `ls_viewers_modal` gives
   * `ls_viewers_modal_title` and `ls_viewers_modal_close_btn`.
   */
  testID: string;
}

/** A dark sheet over a stream. */
export const StreamSheet = ({ title, isCentred = false, children, ...sheet }: StreamSheetProps) => (
  <BottomSheet {...sheet} isDark onRequestClose={sheet.onClose}>
    <View style={styles.header}>
      <Text
        role="heading"
        style={[styles.title, isCentred && styles.centred]}
        testID={`${sheet.testID}_title`}>
        {title}
      </Text>
      <CloseButton
        color={colors.white}
        edge="right"
        onPress={() => sheet.onClose(false)}
        testID={`${sheet.testID}_close_btn`}
      />
    </View>
    {children}
  </BottomSheet>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingTop: 8,
    paddingHorizontal: styling.margin,
  },
  title: { ...textStyles.title, flex: 1, color: colors.white },
  centred: { paddingLeft: styling.touch + styling.gap, textAlign: 'center' }, // as wide as the cross
});
