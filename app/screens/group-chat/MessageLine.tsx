/*
 * Builds one row of the chat: the day if a new one begins, the unread divider if the row carries a
 * count, and then the message or a notice. Whether the day is new, and whether the message joins
 * the one before, is judged against older, so callers must pass the message that is directly above
 * in the list. The day and the notice are exported because the page for removed members and the
 * empty list show them without any messages.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { useNow } from '@/hooks/useNow';
import { useTranslation } from '@/i18n';
import { isAnnouncement, type RoomMessage } from '@/models/messages';
import type { Role, Time } from '@/models/records';
import { colors, fonts, radii, textStyles } from '@/theme';
import { formatAMPM, formatChatDate } from '@/utils/chatDates';
import { getDayDifference } from '@/utils/dates';

import { MessageRow } from './messages/MessageRow';
import { noticeOf } from './notices';

/** A message, and what else its row needs. */
export interface Line {
  chat: RoomMessage;
  older: RoomMessage | undefined; // the one above
  unread: number | undefined; // the number of unread messages; set on the first of them only
}

interface MessageLineProps extends Line {
  roomId: string;
  ownId: string;
  role: Role | undefined;
}

/**
 * When both are set, tempDate wins, so a message that keeps it doesn't change its time once
 * createdAt is there. With neither, the result is an empty string.
 */
const timeOf = ({ tempDate, createdAt }: RoomMessage) => tempDate ?? createdAt ?? '';

/** A message in the list, with its day above it. Messages of one sender are joined. */
export function MessageLine({ chat, older, roomId, ownId, role, unread }: MessageLineProps) {
  const { t } = useTranslation();
  const time = timeOf(chat);
  // A message with a tempId and no sender counts as the user's own, so it joins their earlier
  // messages and is drawn on their side before it has a sender.
  const senderOf = ({ sender, tempId }: RoomMessage) => sender?.id ?? (tempId && ownId);
  // Two messages in a row from one sender are joined, but not when the upper one begins with an
  // announcement, which is no message to join to.
  const isContinue =
    older !== undefined && !isAnnouncement(older.contents[0]) && senderOf(older) === senderOf(chat);
  // There are three outcomes: undefined means an ordinary message, a text is shown as a notice,
  // and null shows neither, though the day and the divider of the row remain.
  const notice = noticeOf(chat, { id: ownId, role }, t);
  // The time zone may change while the room is open.
  const { isNewDay, clock } = useNow(() => ({
    // Pinned messages aren't sorted by time.
    isNewDay: !older || getDayDifference(time, timeOf(older)) !== 0,
    clock: formatAMPM(time),
  }));
  return (
    // One view: an inverted list would reverse the order of several.
    <View>
      {isNewDay && <Day time={time} />}
      {unread !== undefined && <UnreadDivider count={unread} />}
      {notice === undefined ? (
        <MessageRow
          chat={chat}
          isContinue={isContinue}
          memberRole={role}
          myMessage={senderOf(chat) === ownId}
          roomId={roomId}
          time={clock}
        />
      ) : (
        notice !== null && <Notice text={notice} />
      )}
    </View>
  );
}

export function Day({ time }: { time: Time }) {
  const { translate } = useTranslation();
  // Kept current by useNow like the clock of a message, so that both follow a change of time zone.
  const day = useNow(() => formatChatDate(time));
  return (
    <View style={styles.day}>
      <Text style={styles.dayText}>{translate(day)}</Text>
    </View>
  );
}

/** A notice between the messages. */
export const Notice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <Text style={styles.noticeText}>{text}</Text>
  </View>
);

/**
 * From this number on, the divider gives a lower bound: 98 is written out, while 99 and 150 both
 * become 99+.
 */
const MOST = 99;

/**
 * The count is at least 1, because the row that carries the divider is itself the first unread
 * message.
 */
function UnreadDivider({ count }: { count: number }) {
  const { t } = useTranslation();
  const words = t(count === 1 ? 'groups:UNREAD_MESSAGE' : 'groups:UNREAD_MESSAGES');
  return (
    <View style={styles.unread} testID="unread_divider">
      <Text style={styles.unreadText}>{`${count >= MOST ? `${MOST}+` : count} ${words}`}</Text>
    </View>
  );
}

/**
 * Day and notice are centred and only as wide as their text, with long notices wrapping at 80% of
 * the row. The divider has no alignSelf, so its coloured band runs across the whole width.
 */
const styles = StyleSheet.create({
  day: {
    alignSelf: 'center',
    marginTop: 16,
    marginBottom: 10,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: radii.round,
    backgroundColor: colors.white,
  },
  dayText: { ...textStyles.small, color: colors.gray_2, fontFamily: fonts.lato.semiBold },
  notice: {
    alignSelf: 'center',
    maxWidth: '80%',
    marginTop: 6,
    marginBottom: 4,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: radii.card,
    backgroundColor: colors.white_8,
  },
  noticeText: { ...textStyles.small, color: colors.gray_2, textAlign: 'center' },
  unread: {
    alignItems: 'center',
    marginVertical: 6,
    paddingVertical: 6,
    backgroundColor: colors.red_14,
  },
  unreadText: { ...textStyles.small, color: colors.red_17, fontFamily: fonts.lato.bold },
});
