/*
 * Draws one group of the list as a card with two separate targets: the upper part opens the
 * group's page, and the button below asks to join. Both get the same `closeTooltip`, because
 * either tap ends the hint that may be lying over the card. The placeholder list for the loading
 * time is built from the same styles, so it resembles the real cards.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { PlaceholderMedia } from '@/components/states/PlaceholderMedia';
import { Skeleton } from '@/components/states/Skeleton';
import { PictureLabel } from '@/components/tiles/PictureLabel';
import { setRoomDataQuery } from '@/hooks/api/chat/joining';
import { useNow } from '@/hooks/useNow';
import { useTranslation } from '@/i18n';
import type { PublicRoom } from '@/models/records';
import { openGroup } from '@/routing/openGroup';
import { mixpanel } from '@/services/analytics';
import { colors, radii, raisedCard, textStyles } from '@/theme';
import { DAY, timeOf } from '@/utils/dates';
import { abbreviateNumber } from '@/utils/numbers';

import { RequestJoinGCButton } from './RequestJoinGCButton';

/**
 * The limit moves with the clock: a group made 6 days ago is new, one made 8 days ago isn't, and
 * one exactly 7 days old still is.
 */
const isNew = ({ createdAt }: PublicRoom) => timeOf(createdAt) >= Date.now() - 7 * DAY;

interface GroupChatCardProps {
  room: PublicRoom;
  /**
   * The position in the list from 0; analytics gets it from 1.
   */
  index: number;
  closeTooltip: () => void;
}

/** The card of a group to join. A tap opens the group's page. */
export function GroupChatCard({ room, index, closeTooltip }: GroupChatCardProps) {
  const { t } = useTranslation();
  const { id, title, picture, memberCount, description, hasRequested } = room;
  // Undefined if the group has no description. That case and an empty first line both end in
  // `null` below, because React Native can't draw an empty string outside a Text.
  const [firstLine] = description;
  // The label depends on the present time and not only on the room, so the check is handed to
  // `useNow` as a function instead of being called directly.
  const hasNewLabel = useNow(() => isNew(room));
  // The room from the list is handed over before the page opens, so this call has to stay ahead of
  // `openGroup`. The first card reports impression 1.
  const open = () => {
    setRoomDataQuery(room);
    closeTooltip();
    mixpanel.track('view_groupdetail', { gc_name: title, gc_id: id, impression: index + 1 });
    openGroup(id, 'public');
  };
  return (
    <View style={styles.card} testID={`joinnable_room_${index}`}>
      <Touchable onPress={open} style={styles.group}>
        <Picture
          placeholder={{ set: 'material', name: 'groups' }}
          source={picture}
          style={styles.picture}
        />
        {hasNewLabel && (
          <PictureLabel
            corner="left"
            icon={{ set: 'material', name: 'auto-awesome', color: colors.red_4, size: 14 }}>
            {t('joinGroup:NEW_GROUP')}
          </PictureLabel>
        )}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <View style={styles.members}>
            <Icon color={colors.gray_2} name="people" set="material" size={18} />
            <Text style={styles.quiet}>
              {abbreviateNumber(memberCount)} {t('joinGroup:GROUP_MEMBERS')}
            </Text>
          </View>
          {firstLine ? (
            <Text numberOfLines={2} style={styles.quiet}>
              {firstLine}
            </Text>
          ) : null}
        </View>
      </Touchable>
      <View style={styles.button}>
        <RequestJoinGCButton
          closeTooltip={closeTooltip}
          groupId={id}
          groupName={title}
          index={index}
          isRequested={hasRequested}
        />
      </View>
    </View>
  );
}

/**
 * Three cards are drawn while the list loads. They reuse the card, picture and text styles, so a
 * change to those alters the placeholders too; only the lines and the button have sizes of their
 * own.
 */
export const LoadingGroupChatList = () => (
  <Skeleton>
    {[1, 2, 3].map((key) => (
      <View key={key} style={styles.card}>
        <PlaceholderMedia style={styles.picture} />
        <View style={styles.texts}>
          <PlaceholderLine of="title" style={styles.half} />
          <PlaceholderLine of="text" style={styles.line} />
          <PlaceholderLine of="text" style={styles.line} />
        </View>
        <View style={styles.button}>
          <PlaceholderMedia style={styles.blank} />
        </View>
      </View>
    ))}
  </Skeleton>
);

/**
 * The picture takes the card's full width and gets its height from the ratio: 335 wide gives 138,
 * and 390 gives about 161. Only its upper corners are rounded, as the texts follow directly below.
 */
const styles = StyleSheet.create({
  card: { ...raisedCard, flexGrow: 1 },
  picture: {
    width: '100%',
    height: 'auto',
    aspectRatio: 335 / 138,
    borderRadius: 0,
    borderTopLeftRadius: radii.panel,
    borderTopRightRadius: radii.panel,
  },
  group: { flexGrow: 1 },
  texts: { gap: 6, padding: 14 },
  title: textStyles.title,
  members: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  quiet: { ...textStyles.text, color: colors.gray_2 },
  button: { paddingHorizontal: 14, paddingBottom: 14 },
  half: { width: '50%' },
  line: { width: '70%' },
  blank: { width: '100%', height: 48, borderRadius: radii.card },
});
