/*
 * Stacks a person's name, user name and address, aligned to the left or centred. The name's
 * heading is rendered even without a name, while the other two lines disappear when they are
 * missing or empty.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import type { User } from '@/models/records';
import { colors, textStyles } from '@/theme';

interface PersonLinesProps {
  person: Partial<Pick<User, 'name' | 'user_name' | 'address'>>;
  isCentred?: boolean;
}

/** Who somebody is, and where they cook. */
export function PersonLines({ person, isCentred = false }: PersonLinesProps) {
  const { name, user_name, address } = person;
  // Is false when not centred, which React Native skips in a style array.
  const align = isCentred && styles.centred;
  // The conditions end in null instead of using &&, because an empty string would otherwise land
  // directly in the View, outside a Text.
  return (
    <View style={[styles.lines, isCentred && styles.middle]}>
      <Text numberOfLines={3} role="heading" style={[styles.name, align]}>
        {name}
      </Text>
      {user_name ? (
        <Text numberOfLines={1} style={[styles.userName, align]}>
          {`@${user_name}`}
        </Text>
      ) : null}
      {address ? (
        <View style={styles.place}>
          <Icon color={colors.red_1} name="place" set="material" size={16} />
          <Text numberOfLines={1} style={styles.address}>
            {address}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The address may shrink, so a long one is cut off within the row while its icon stays visible.
 */
const styles = StyleSheet.create({
  lines: { flexShrink: 1, gap: 2, pointerEvents: 'none' }, // a finger on them moves the page
  middle: { alignItems: 'center', maxWidth: '100%' },
  centred: { textAlign: 'center' },
  name: textStyles.heading,
  userName: { ...textStyles.text, color: colors.gray_2 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%', marginTop: 4 },
  address: { ...textStyles.text, flexShrink: 1, color: colors.gray_2 },
});
