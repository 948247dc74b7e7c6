/*
 * Reduces a list of reactions to its distinct types, looks each one up in the given kinds and lays
 * the badges in an overlapping row.
 */
import { StyleSheet, View } from 'react-native';

import type { Reaction } from '@/models/records';

import { ReactionIcon } from './ReactionIcon';
import type { ReactionKind } from './reactionKinds';

interface ReactionIconsProps {
  reactions: { type: Reaction }[];
  kinds: readonly ReactionKind[];
}

/** The kinds of reaction that something got, each once, the first on top of the next. */
export function ReactionIcons({ reactions, kinds }: ReactionIconsProps) {
  // A Set keeps the order of first appearance, so the types 2, 1, 2 give the badges 2, 1. A type
  // that is not in kinds finds nothing and is dropped.
  const shown = [...new Set(reactions.map(({ type }) => type))]
    .map((type) => kinds.find((kind) => kind.type === type))
    .filter((kind) => kind !== undefined);
  // Later siblings would be painted over earlier ones, so three badges get a zIndex of 3, 2 and 1.
  return (
    <View style={styles.row}>
      {shown.map((kind, index) => (
        <View
          key={kind.type}
          style={[styles.icon, index > 0 && styles.behind, { zIndex: shown.length - index }]}>
          <ReactionIcon kind={kind} />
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
