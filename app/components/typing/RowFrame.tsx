/*
 * Gives rows a common frame with a line below and a white ground, and adds to it for rows that are
 * indented or held.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors, floating, radii, styling } from '@/theme';

interface RowFrameProps {
  isUnder?: boolean;
  isHeld?: boolean;
  children: ReactNode;
}

/** The frame of a row. Rows of a section are indented. */
export const RowFrame = ({ isUnder = false, isHeld = false, children }: RowFrameProps) => (
  <View style={[styles.frame, isUnder && styles.under, isHeld && styles.held]}>{children}</View>
);

/**
 * Content can make a row taller than 52. `held` is applied last, so its values win where styles
 * overlap.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
    backgroundColor: colors.white,
  },
  under: { paddingLeft: styling.gap, borderLeftWidth: 3, borderLeftColor: colors.gray_7 },
  held: { ...floating, borderRadius: radii.card },
});
