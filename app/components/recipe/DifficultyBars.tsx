import { StyleSheet, View } from 'react-native';

import type { TextKey } from '@/i18n';
import { colors } from '@/theme';

/** From 1 on, as recipes count them. */
export const difficulties: readonly TextKey[] = [
  'recipe:RECIPE_DIFFICULTY_EASY',
  'recipe:RECIPE_DIFFICULTY_MEDIUM',
  'recipe:RECIPE_DIFFICULTY_HARD',
];

interface DifficultyBarsProps {
  level: number;
  isLight?: boolean; // on a strong colour
}

/** One bar for an easy recipe, three for a hard one. */
export const DifficultyBars = ({ level, isLight = false }: DifficultyBarsProps) => (
  <View style={styles.bars}>
    {difficulties.map((name, index) => (
      <View
        key={name}
        style={[
          styles.bar,
          { height: 5 + 4 * index },
          index < level && (isLight ? styles.light : styles.full),
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', alignItems: 'flex-end', gap: 2 },
  bar: { width: 3, borderRadius: 1.5, backgroundColor: colors.red_19 },
  full: { backgroundColor: colors.red_1 },
  light: { backgroundColor: colors.white },
});
