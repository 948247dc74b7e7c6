/*
 * Shows a person among the search results with avatar, name, user name and number of recipes. The
 * whole card is one touch area that opens the profile.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import type { User } from '@/models/records';
import { openProfile } from '@/routing/openProfile';
import { colors, fonts, styling, textStyles } from '@/theme';

export function CreatorCard({ creator }: { creator: User }) {
  const { t } = useTranslation();
  // A recipe_count that is null or undefined is shown as 0, so the line never reads "null" or
  // "undefined".
  const { id, name, user_name, avatar, recipe_count } = creator;
  return (
    <Touchable onPress={() => openProfile(id)} style={styles.card}>
      <Avatar size={64} source={avatar} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.text}>{`@${user_name}`}</Text>
        <Text style={styles.text}>{`${recipe_count || 0} ${t('search:SEARCH_RECIPE')}`}</Text>
      </View>
    </Touchable>
  );
}

/**
 * The lines take the width beside the avatar, which is what lets a long name be cut to one line.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: styling.margin,
    paddingVertical: 10,
  },
  lines: { flex: 1, gap: 2 },
  name: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  text: { ...textStyles.text, color: colors.gray_2 },
});
