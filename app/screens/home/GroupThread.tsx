/*
 * Shows one chat room as a home row. The room and its cached chats go through `summarizeRoom`,
 * which yields the caption, icon, unread count, time and failure flag that the row displays; a tap
 * opens the group.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { useRowChats } from '@/hooks/api/chat/roomChats';
import { useNow } from '@/hooks/useNow';
import { useTranslation } from '@/i18n';
import type { ChatRoom } from '@/models/records';
import { openGroup } from '@/routing/openGroup';
import { useOwnId } from '@/store/ownId';
import { colors, fonts, radii, textStyles } from '@/theme';

import { summarizeRoom } from './roomSummary';
import { ThreadRow } from './ThreadRow';

/** One of the user's chat rooms, with its newest message. */
export function GroupThread({ group }: { group: ChatRoom }) {
  const { t, translate } = useTranslation();
  const ownId = String(useOwnId());
  const { chats, state } = useRowChats(group.id);
  // In other states the chats are passed as undefined, so that `summarizeRoom` can tell "not known
  // yet" from "no messages".
  const isKnown = state === 'filled' || state === 'empty';
  const summary = useNow(() => summarizeRoom(group, isKnown ? chats : undefined, ownId, t));
  const { caption, icon, unread, time, isFailed } = summary;
  // The count is compared with 0 rather than tested by itself, because React would render a bare
  // 0. A failure colors the caption red and adds the refresh icon.
  return (
    <ThreadRow
      onPress={() => openGroup(group.id)}
      picture={group.picture}
      time={translate(time)}
      title={group.title}>
      {icon && <Icon {...icon} color={colors.gray_11} size={16} />}
      <Text numberOfLines={1} style={[styles.caption, isFailed && styles.failed]}>
        {caption}
      </Text>
      {isFailed && <Icon color={colors.red_5} name="refresh" set="material" size={18} />}
      {unread > 0 && (
        <View style={styles.badge}>
          <Text style={styles.count}>{unread}</Text>
        </View>
      )}
    </ThreadRow>
  );
}

/**
 * The badge is a circle of 20 while the count is at most 20 − 2 × 6 = 8 wide; longer counts
 * stretch it into a pill.
 */
const styles = StyleSheet.create({
  caption: { ...textStyles.text, flex: 1, color: colors.gray_11 },
  failed: { color: colors.red_5 },
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 6,
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.red_21,
  },
  count: { ...textStyles.small, fontFamily: fonts.lato.bold, color: colors.white },
});
