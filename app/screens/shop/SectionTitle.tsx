/*
 * Gives the sections of a recipe list their heading, and a placeholder that borrows the heading's
 * style so that both take up the same space.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { RowPlaceholders } from '@/components/states/Placeholders';
import { radii, styling, textStyles } from '@/theme';

export const SectionTitle = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.title}>
    {children}
  </Text>
);

/** Stands for a title and the recipes below it. */
export const SectionPlaceholders = () => (
  <RowPlaceholders heading={styles.title} picture={styles.picture} />
);

/**
 * The picture has the size and the corners of those in the recipe rows; change them together, or
 * the list shifts when it loads.
 */
const styles = StyleSheet.create({
  picture: { width: 72, height: 72, borderRadius: radii.card },
  title: {
    ...textStyles.title,
    marginHorizontal: styling.margin,
    paddingTop: 24,
    paddingBottom: 8,
  },
});
