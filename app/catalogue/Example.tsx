/*
 * Puts a small title above a widget, so that one story can show several variants.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors, fonts } from '@/theme';

/** One example of a story, with its title. */
export function Example({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.example}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

/**
 * The gap separates title and content, so neither needs a margin of its own.
 */
const styles = StyleSheet.create({
  example: { gap: 10 },
  title: { color: colors.gray_5, fontFamily: fonts.lato.bold, fontSize: 12 },
});
