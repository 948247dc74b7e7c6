import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { windowHeight } from '@/utils/windowSize';

interface AfterLayoutProps {
  isLaidOut: boolean; // what stands above has its height
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Keeps its content, and all that follows on the page, out of sight until it won't move any more. */
export const AfterLayout = ({ isLaidOut, style, children }: AfterLayoutProps) => (
  <View style={[style, !isLaidOut && styles.waiting]}>{children}</View>
);

const styles = StyleSheet.create({ waiting: { minHeight: windowHeight, opacity: 0 } });
