/*
 * Renders settings rows in a white block under an optional heading. A press is reported by the
 * row's position, so the parent must keep its own data in the same order as the items.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors, fonts, styling, textStyles } from '@/theme';

import { SettingsRow } from './SettingsRow';

interface SectionProps {
  title?: string;
  /**
   * Titles are the keys of the rows and must differ within a section.
   */
  items: { title: string; value: string }[];
  /**
   * Without it the rows get no handler and aren't marked as opening a page.
   */
  onPress?: (index: number) => void;
}

/** A group of settings. */
export const Section = ({ title, items, onPress }: SectionProps) => (
  <View style={styles.block}>
    {title && <SectionTitle>{title}</SectionTitle>}
    {items.map((item, index) => (
      <SettingsRow
        {...item}
        opensPage={onPress !== undefined}
        key={item.title}
        onPress={onPress && (() => onPress(index))}
      />
    ))}
  </View>
);

export const SectionTitle = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.title}>
    {children.toUpperCase()}
  </Text>
);

const styles = StyleSheet.create({
  block: { paddingVertical: 8, backgroundColor: colors.white },
  title: {
    ...textStyles.small,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
    color: colors.gray_11,
    fontFamily: fonts.lato.bold,
    letterSpacing: 0.6,
  },
});
