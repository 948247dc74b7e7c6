import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { styling } from '@/theme';

/** What is chosen, above the choices: in one line that has its room from the start, so that they stay. */
export const ChosenStrip = ({ children }: { children: ReactNode }) => (
  <ScrollView
    contentContainerStyle={styles.content}
    horizontal
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    style={styles.strip}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, minHeight: styling.touch, marginHorizontal: -styling.margin },
  content: { paddingHorizontal: styling.margin },
});
