import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Icon } from '@/components/controls/Icon';
import { colors, radii } from '@/theme';

const SIZE = 96;

/** The round picture at the top of a profile, or a silhouette for people who have none. */
export const ProfilePicture = ({ source }: { source: string | null | undefined }) =>
  source ? (
    <Avatar size={SIZE} source={source} />
  ) : (
    <View style={styles.silhouette}>
      <Icon color={colors.white} name="person" set="material" size={64} />
    </View>
  );

const styles = StyleSheet.create({
  silhouette: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: radii.round,
    backgroundColor: colors.red_1,
  },
});
