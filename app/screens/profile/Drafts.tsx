/*
 * Shows a box that leads to the drafts screen as long as at least one draft slot is filled, and
 * nothing otherwise.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useDraftSlots } from '@/hooks/useDraftSlots';
import { push } from '@/routing/navigate';
import { colors, coralWords, radii, styling, textStyles } from '@/theme';

/** Leads back to what the user has begun to write. */
export function Drafts() {
  // Only undefined counts as an empty slot. Which form a draft belongs to makes no difference
  // here.
  const hasDraft = Object.values(useDraftSlots()).some((draft) => draft !== undefined);
  if (!hasDraft) return null;
  return (
    <Touchable onPress={() => push('My Draft')} style={styles.box}>
      <Text style={styles.text}>
        You have a saved draft, <Text style={styles.link}>See my draft</Text>
      </Text>
    </Touchable>
  );
}

/**
 * The link style only changes the look: the inner Text has no handler, and the whole box takes the
 * press.
 */
const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    marginTop: 20,
    marginHorizontal: styling.margin,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.gray_18,
    borderRadius: radii.card,
    backgroundColor: colors.gray_15,
  },
  text: { ...textStyles.text, color: colors.gray_2, textAlign: 'center' },
  link: { color: coralWords, textDecorationLine: 'underline' },
});
