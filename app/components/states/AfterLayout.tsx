import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { windowHeight } from '@/utils/windowSize';

interface AfterLayoutProps {
  isLaidOut: boolean; // the content above has its height
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Hides its content, and pushes down what follows, until the content above has its height:
 * otherwise it would move under the finger.
 */
export const AfterLayout = ({ isLaidOut, style, children }: AfterLayoutProps) => (
  <View style={[style, !isLaidOut && styles.waiting]}>{children}</View>
);

const styles = StyleSheet.create({ waiting: { minHeight: windowHeight, opacity: 0 } });
