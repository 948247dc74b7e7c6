/*
 * Draws one pressable row with an icon and a title in the accent colour. It keeps no state; what a
 * press does is up to the caller.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { coralWords, styling, textStyles } from '@/theme';

interface GroupEntryProps {
  icon: 'link' | 'person-add';
  title: string;
  onPress: () => void;
}

/** A row that invites others to the room. */
export const GroupEntry = ({ icon, title, onPress }: GroupEntryProps) => (
  <Touchable onPress={onPress} style={styles.entry}>
    <Icon color={coralWords} name={icon} set="material" size={22} />
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

/**
 * The height is a minimum, so a title that wraps makes the row grow instead of being cut off.
 */
const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    minHeight: 48,
    paddingHorizontal: styling.margin,
  },
  title: { ...textStyles.reading, flex: 1, color: coralWords },
});
