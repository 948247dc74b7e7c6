import { StyleSheet, View } from 'react-native';

import type { Recipe } from '@/models/records';

import { ReactionIcon } from './ReactionIcon';

interface ReactionIconsProps {
  reactions: Recipe['recipe_likes'];
}

/** The kinds of reaction that something got, each once, the first on top of the next. */
export function ReactionIcons({ reactions }: ReactionIconsProps) {
  const types = [...new Set(reactions.map(({ type }) => type))].filter((type) => type !== 0);
  return (
    <View style={styles.row}>
      {types.map((type, index) => (
        <View
          key={type}
          style={[styles.icon, index > 0 && styles.behind, { zIndex: types.length - index }]}>
          <ReactionIcon type={type} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { borderRadius: 12, borderWidth: 1, borderColor: 'white' },
  behind: { marginLeft: -8 },
});
