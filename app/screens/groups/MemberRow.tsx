/*
 * Renders a row with a member's picture, names and, unless they are a plain member, a badge for
 * their role. `roleOf` turns the stored role into an entry of the status table, and the label of
 * that entry serves both as translation key and as the value that other code compares. An unknown
 * or absent role falls back to the plain member, so it gets no badge.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { GC_MEMBER_STATUS } from '@/config/constants';
import { useTranslation } from '@/i18n';
import type { RoomMember } from '@/models/records';
import { colors, coralWords, fonts, radii, styling, textStyles } from '@/theme';

import { PersonNames } from './PersonNames';

/** How a role is shown. Without one somebody is a member. */
export const roleOf = ({ role }: Pick<RoomMember, 'role'>) =>
  new Map(Object.entries(GC_MEMBER_STATUS)).get(role?.toUpperCase() ?? '') ??
  GC_MEMBER_STATUS.MEMBER;

interface MemberRowProps {
  member: RoomMember;
  /**
   * Without it the row is disabled and has the role of a list item instead of a button, even if
   * `onLongPress` is set.
   */
  onPress?: () => void;
  onLongPress?: () => void;
}

/** A member of a group, with their role. */
export function MemberRow({ member, onPress, onLongPress }: MemberRowProps) {
  const { t } = useTranslation();
  // For the role "admin" the lookup uses the key "ADMIN". The label "GENERAL_ADMIN" then gives the
  // badge the text of "general:GENERAL_ADMIN".
  const { label } = roleOf(member);
  return (
    <Touchable
      delayLongPress={200}
      disabled={!onPress}
      onLongPress={onLongPress}
      onPress={onPress}
      role={onPress ? 'button' : 'listitem'}
      style={styles.row}>
      <Avatar size={48} source={member.picture} />
      <PersonNames person={member} />
      {label !== GC_MEMBER_STATUS.MEMBER.label && (
        <View style={styles.badge}>
          <Text style={styles.role}>{t(`general:${label}`)}</Text>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: radii.round,
    backgroundColor: colors.white_4,
  },
  role: { ...textStyles.small, color: coralWords, fontFamily: fonts.lato.bold },
});
