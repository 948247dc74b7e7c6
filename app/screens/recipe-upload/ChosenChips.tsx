import { StyleSheet, View } from 'react-native';

import { ChosenStrip } from '@/components/tiles/ChosenStrip';

import { TagChip } from './TagChip';

interface ChosenChipsProps {
  rows: { id: string | number; label: string; picture?: string | null; remove: () => void }[];
}

/** Above the choices, to take one back with a tap. */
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
