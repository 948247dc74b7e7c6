/*
 * Draws the chosen rows as chips and hands each row's own remove to its chip as the press action,
 * so no state is held here. The strip comes from components/tiles, not from this folder.
 */
import { StyleSheet, View } from 'react-native';

import { ChosenStrip } from '@/components/tiles/ChosenStrip';

import { TagChip } from './TagChip';

interface ChosenChipsProps {
  rows: { id: string | number; label: string; picture?: string | null; remove: () => void }[];
}

/** The chosen items above the choices. A tap removes one. */
export const ChosenChips = ({ rows }: ChosenChipsProps) => (
  <ChosenStrip
    renderRow={({ label, picture, remove }) => (
      <View style={styles.chip}>
        <TagChip label={label} onPress={remove} picture={picture} state="chosen" />
      </View>
    )}
    rows={rows}
  />
);

const styles = StyleSheet.create({ chip: { paddingRight: 8 } });
