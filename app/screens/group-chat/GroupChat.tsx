/*
 * Lays out a room from top to bottom: header, strip with the newest pin and the join requests,
 * messages, composer. Nearly everything comes in as props; only the pinned messages are fetched
 * here. The header and the user's role come from known, so they can appear before the room has
 * loaded, while the composer gets the loaded room and can't send without it. A member who was
 * removed gets a closed page with neither messages nor composer.
 */
import { useEffect, type Ref } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/controls/Text';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { useFetchPinnedMessages, type useFetchRoomChats } from '@/hooks/api/chat/roomChats';
import { useTranslation } from '@/i18n';
import type { ChatRoom, ChatRoomDetail } from '@/models/records';
import { AboveKeyboard } from '@/platform/keyboard';
import { eventBus, NOTIF_PERMISSION_POPUP_EVENTS } from '@/services/eventBus';
import { colors, styling, textStyles } from '@/theme';

import { Composer } from './Composer';
import { JoinRequestsWidget } from './JoinRequestsWidget';
import { Day, Notice, type Line } from './MessageLine';
import { MessageList, type Unseen } from './MessageList';
import { RoomHeader } from './RoomHeader';

interface GroupChatProps {
  roomId: string;
  room: ChatRoomDetail | undefined;
  known: ChatRoomDetail | ChatRoom | undefined; // the list's copy until the room has loaded
  list: ReturnType<typeof useFetchRoomChats>;
  unseen: Unseen | undefined;
  /**
   * Passed through to the list, so that the owner of the ref can scroll it from outside.
   */
  messages: Ref<FlatList<Line>>;
  onScroll: (isAtEnd: boolean) => void;
  onSent: () => void;
}

/** The messages of a room, and the composer. */
export function GroupChat(props: GroupChatProps) {
  const { roomId, room, known, list, unseen, messages, onScroll, onSent } = props;
  const { data: pinned } = useFetchPinnedMessages(roomId);
  // Runs once for each mount, also for a removed member, because it stands before the return
  // below.
  useEffect(() => eventBus.emit(NOTIF_PERMISSION_POPUP_EVENTS.CHECK_NOTIF_PERMISSION), []);

  // Must stay below the hooks: the status can change while the room is open, and React needs the
  // same hooks in every render. While known is undefined, the normal page is shown.
  if (known?.member.status === 'removed') return <LeftRoom room={known} />;
  const { role } = known?.member ?? {};
  // Without a known membership the role is undefined and this is false. Even for an admin the
  // strip gets 0 until the room itself has loaded, since the number is read from room and not from
  // known.
  const hasRequests = role === 'owner' || role === 'admin';
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <RoomHeader room={known} />
      <ErrorBoundary record={pinned}>
        <JoinRequestsWidget
          groupId={roomId}
          pinnedCount={pinned.length}
          pinnedMessage={pinned[0]}
          requestCount={hasRequests ? (room?.requestsCount ?? 0) : 0}
        />
      </ErrorBoundary>
      <AboveKeyboard style={styles.room}>
        <MessageList
          list={list}
          onScroll={onScroll}
          ref={messages}
          role={role}
          roomId={roomId}
          unseen={unseen}
        />
        <Composer onSent={onSent} room={room} roomId={roomId} />
      </AboveKeyboard>
    </SafeAreaView>
  );
}

/** The room for members who were removed. */
function LeftRoom({ room }: { room: ChatRoomDetail | ChatRoom }) {
  const { t } = useTranslation();
  // The time may be absent, and then the notice stands without a day above it.
  const at = room.member.removed?.at;
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <RoomHeader room={room} />
      <View style={[styles.room, styles.left]}>
        {at !== undefined && <Day time={at} />}
        <Notice text={t('home:REMOVED_GROUP_SUBTITLE')} />
      </View>
      <Text style={styles.footer}>{t('groups:REMOVED_MEMBER_FOOTER')}</Text>
    </SafeAreaView>
  );
}

/**
 * The room style takes the height that is left over, so it serves both the chat and the closed
 * page, where it pushes the footer to the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  room: { flex: 1 },
  left: { paddingTop: 8, backgroundColor: colors.white_6 },
  footer: {
    ...textStyles.text,
    paddingHorizontal: styling.margin,
    paddingVertical: 16,
    textAlign: 'center',
    color: colors.gray_2,
  },
});
