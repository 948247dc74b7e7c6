/*
 * Lays out the head of a sheet as one row: a heading that takes the free width, then a white cross
 * that calls `onClose`. Both test ids grow from `testName`, so the default gives `ls_sheet_title`
 * and `ls_sheet_close_btn`.
 */
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/components/controls/CloseButton';
import { Text } from '@/components/controls/Text';
import { colors, styling, textStyles } from '@/theme';

interface SheetHeaderProps {
  title: string;
  onClose: () => void;
  testName?: string;
  /**
   * Pads the title on the left by the cross and the gap, which centres it in the whole row.
   */
  isCentred?: boolean;
}

/** The head of a dark sheet over a stream. */
export const SheetHeader = ({
  title,
  onClose,
  testName = 'ls_sheet',
  isCentred = false,
}: SheetHeaderProps) => (
  <View style={styles.header}>
    <Text
      role="heading"
      style={[styles.title, isCentred && styles.centred]}
      testID={`${testName}_title`}>
      {title}
    </Text>
    <CloseButton
      color={colors.white}
      edge="right"
      onPress={onClose}
      testID={`${testName}_close_btn`}
    />
  </View>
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
