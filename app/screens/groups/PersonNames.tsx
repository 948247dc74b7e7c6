import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import type { RoomMember } from '@/models/records';
import { colors, fonts, textStyles } from '@/theme';

interface PersonNamesProps {
  person: Pick<RoomMember, 'displayName' | 'username'>;
  isQuiet?: boolean; // can't be chosen
  lines?: number; // lines for the name
  usernameLines?: number; // lines for the username, which tells people of the same name apart
}

/** A person's name, and their username below it. */
export const PersonNames = ({
  person,
  isQuiet = false,
  lines = 1,
  usernameLines = 1,
}: PersonNamesProps) => (
  <View style={styles.names}>
    <Text numberOfLines={lines} style={[styles.name, isQuiet && styles.quiet]}>
      {person.displayName}
    </Text>
    <Text numberOfLines={usernameLines} style={styles.username}>
      {person.username}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  names: { flex: 1 },
  name: { ...textStyles.reading, fontFamily: fonts.lato.semiBold },
  quiet: { color: colors.gray_11 },
  username: { ...textStyles.text, color: colors.gray_11 },
});
