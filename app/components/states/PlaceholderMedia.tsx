/*
 * Draws a gray box, 50 by 50 unless the given style says otherwise, with any children inside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/theme';

interface PlaceholderMediaProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Stands for a picture that is still loading. */
export function PlaceholderMedia({ style, children }: PlaceholderMediaProps) {
  // The caller's style comes last, so its size and corners win over the defaults.
  return <View style={[styles.media, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  media: { width: 50, height: 50, backgroundColor: colors.gray_16 },
});
