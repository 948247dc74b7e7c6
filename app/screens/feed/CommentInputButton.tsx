/*
 * Draws a bar with the user's avatar and something that looks like a text field, but accepts no
 * input. The whole bar is one button, and its parent decides what a tap does.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/store';
import { colors, radii, styling, textStyles } from '@/theme';

/** Looks like a field for a comment; a tap leads to where it is written. */
export function CommentInputButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  // Selects just the avatar, so other changes to the profile don't render the bar again.
  const avatar = useAppSelector(({ authentication }) => authentication.profileData.avatar);
  // The smiley has no handler of its own: a tap on it counts as a tap on the bar.
  return (
    <Touchable onPress={onPress} style={styles.bar}>
      <Avatar size={32} source={avatar} />
      <View style={styles.field}>
        <Text numberOfLines={1} style={styles.text}>
          {t('general:GENERAL_WRITE_COMMENTS')}
        </Text>
        <Icon set="material" name="sentiment-satisfied-alt" color={colors.gray_11} size={25} />
      </View>
    </Touchable>
  );
}

/**
 * The text takes the free width of the field, which keeps the icon at the right edge; with its
 * limit of one line, a long translation is cut off instead of outgrowing the fixed height.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    height: 70,
    paddingHorizontal: styling.margin,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: radii.round,
    backgroundColor: colors.white_6,
  },
  text: { ...textStyles.text, flex: 1, color: colors.gray_2 },
});
