import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Centres widgets that are narrower than the page. */
export const CenterView = ({ children }: { children: ReactNode }) => (
  <View style={styles.center}>{children}</View>
);

const styles = StyleSheet.create({ center: { alignItems: 'center', justifyContent: 'center' } });
