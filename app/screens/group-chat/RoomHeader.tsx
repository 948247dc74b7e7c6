/*
 * Renders the header of a group chat in three situations: a placeholder while there is no room, a
 * plain title for someone who is not an active member, and a title with a menu for members. The
 * title and the menu entry both call openDetails, which records the visit and then opens the
 * group's details. Membership is worked out once and controls the touch area, the menu and the
 * function itself.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { MoreMenu } from '@/components/overlay/MoreMenu';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { Skeleton } from '@/components/states/Skeleton';
import { useTranslation } from '@/i18n';
import type { ChatRoom, ChatRoomDetail } from '@/models/records';
import { openGroup } from '@/routing/openGroup';
import { mixpanel } from '@/services/analytics';
import { colors, fonts, radii, textStyles } from '@/theme';

interface RoomHeaderProps {
  room: ChatRoomDetail | ChatRoom | undefined; // the list's copy until the room has loaded
}

/** The room's picture and name, which lead to its details. */
export function RoomHeader({ room }: RoomHeaderProps) {
  const { t } = useTranslation();
  // Without a room the optional chain yields undefined, so the comparison is false and the menu
  // stays away until membership is known.
  const isMember = room?.member.status === 'active';
  // The check repeats what the disabled title and the hidden menu already ensure, and it also lets
  // TypeScript treat room as defined below.
  const openDetails = () => {
    if (!room || !isMember) return;
    mixpanel.track('group_detail', { gc_name: room.title, gc_id: room.id });
    openGroup(room.id, 'details');
  };
  // The room may be of either type, so the caption is looked up with "in" before it is read. A
  // missing or empty caption leaves the title alone in the row.
  return (
    <HeaderComponent
      centerComponent={
        room ? (
          <Touchable disabled={!isMember} onPress={openDetails} style={styles.center}>
            <Picture
              fades={false}
              placeholder={{ set: 'material', name: 'groups' }}
              source={room.picture}
              style={styles.face}
            />
            <View style={styles.names}>
              <Text numberOfLines={1} role="heading" style={styles.title}>
                {room.title}
              </Text>
              {'caption' in room && room.caption ? (
                <Text numberOfLines={1} style={styles.caption}>
                  {room.caption}
                </Text>
              ) : null}
            </View>
          </Touchable>
        ) : (
          <Skeleton style={styles.center}>
            <View style={styles.face} />
            <View style={styles.names}>
              <PlaceholderLine style={styles.line} />
              <PlaceholderLine style={styles.shortLine} />
            </View>
          </Skeleton>
        )
      }
      isBack
      isRight={isMember}
      renderRightIcon={() => (
        <MoreMenu options={[{ label: t('groups:GROUP_INFO'), onPress: openDetails }]} />
      )}
    />
  );
}

const SIZE = 38;

/**
 * The placeholder uses the same center, names and face styles as the loaded title, which keeps the
 * picture and the text in place when the room arrives.
 */
const styles = StyleSheet.create({
  center: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  names: { flex: 1 },
  title: { ...textStyles.reading, lineHeight: 20, fontFamily: fonts.lato.bold },
  caption: { ...textStyles.small, color: colors.gray_11 },
  face: { width: SIZE, height: SIZE, borderRadius: radii.round, backgroundColor: colors.gray_16 },
  line: { width: '60%', height: 14 },
  shortLine: { width: '40%', height: 10, marginTop: 6 },
});
