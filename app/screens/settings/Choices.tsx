/*
 * Draws one check box per choice and ticks the one whose id equals the chosen value. It keeps no
 * state: a press reports the id, and the tick moves only when the parent passes a new chosen
 * value.
 */
import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/controls/CheckBox';
import { colors, styling, textStyles } from '@/theme';

interface ChoicesProps<Id> {
  /**
   * The names are used as keys, so they must differ.
   */
  choices: readonly { id: Id; name: string }[];
  chosen: Id;
  onChoose: (id: Id) => void;
}

/** A setting that has one of a few values. */
export const Choices = <Id extends string | boolean>({
  choices,
  chosen,
  onChoose,
}: ChoicesProps<Id>) => (
  <View style={styles.block}>
    {choices.map(({ id, name }) => (
      <CheckBox
        checked={id === chosen}
        key={name}
        onPress={() => onChoose(id)}
        style={styles.row}
        title={name}
        titleStyle={textStyles.reading}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { paddingVertical: 8, backgroundColor: colors.white },
  row: { minHeight: 52, paddingHorizontal: styling.margin },
});
