/*
 * Renders one row of an ingredient list, either as a heading or as a line with the name on the
 * left and the amount on the right.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { colors, textStyles } from '@/theme';

interface IngredientItemProps {
  title: string;
  subtitle?: string | null | undefined;
  rightTitle?: string;
  type: 'ingredient' | 'section';
}

/** An ingredient with its amount, or the title of a section. */
export function IngredientItem({ title, subtitle, rightTitle, type }: IngredientItemProps) {
  // A section shows its title alone; a subtitle or rightTitle passed along with it is ignored.
  if (type === 'section') {
    return (
      <Text role="heading" style={styles.section}>
        {title}
      </Text>
    );
  }
  // The name takes the width that the amount leaves, and the amount is held to half the line so
  // that a long one wraps. An empty or null subtitle adds no second line.
  return (
    <View style={styles.line}>
      <View style={styles.what}>
        <Text style={styles.name}>{title}</Text>
        {subtitle ? <Text style={styles.comment}>{subtitle}</Text> : null}
      </View>
      <Text style={styles.amount}>{rightTitle}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingTop: 20,
    paddingBottom: 6,
    ...textStyles.title,
  },
  line: {
    flexDirection: 'row',
    gap: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  what: { flex: 1, gap: 2 },
  name: { color: colors.gray_4, fontSize: 18, lineHeight: 24 },
  comment: { ...textStyles.text, color: colors.gray_11 },
  amount: {
    ...textStyles.title,
    maxWidth: '50%',
    textAlign: 'right',
  },
});
