import { useState, type Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { ListEnd } from '@/components/states/ListEnd';
import { ListState } from '@/components/states/ListState';
import { useVisibleRows } from '@/components/states/useVisibleRows';
import type { useFetchRoomChats } from '@/hooks/api/chat/roomChats';
import { useTranslation } from '@/i18n';
import type { RoomMessage } from '@/models/messages';
import type { ChatMessage, Role, Time } from '@/models/records';
import { lowRows } from '@/platform/longList';
import { useOwnId } from '@/store/ownId';
import { colors } from '@/theme';

import { MessageLine, Notice, type Line } from './MessageLine';

/** The period of the messages that were unread when the room was opened. */
export interface Unseen {
  since: Time | undefined;
  until: Time | undefined; // undefined until it has loaded
}

interface MessageListProps {
  roomId: string;
  list: ReturnType<typeof useFetchRoomChats>;
  role: Role | undefined;
  unseen: Unseen | undefined;
  onScroll: (isAtEnd: boolean) => void;
  ref?: Ref<FlatList<Line>>;
}

const NEAR = 50; // points from the newest message
const FIRST_ROWS = 10;

/** The messages, newest at the bottom. Older ones load as the user scrolls up. */
export function MessageList({ roomId, list, role, unseen, onScroll, ref }: MessageListProps) {
  const ownId = String(useOwnId());
  const { t } = useTranslation();
  const { chats } = list;
  const divider = findUnseen(chats, ownId, unseen);
  const lines = chats.map((chat, index) =>
    lineOf(chat, chats[index + 1], index === divider?.index ? divider.count : undefined)
  );
  const firstRows = useFirstRows(chats);
  const onVisibleRows = (seen: readonly Line[]) =>
    list.onVisibleRows(seen.map(({ chat }) => chat as ChatMessage)); // unsent ones are on no page
  const visibleRows = useVisibleRows({ onVisibleRows }, lowRows);
  if (chats.length === 0) {
    const beginning =
      role === 'owner' ? 'home:CREATED_GROUP_SUBTITLE' : 'home:ADDED_GROUP_SUBTITLE';
    return (
      <View style={[styles.list, styles.content]}>
        {list.state === 'empty' ? (
          <Notice text={t(beginning)} />
        ) : (
          <ListState empty={{ text: '' }} list={list} />
        )}
      </View>
    );
  }
  return (
    <FlatList
      {...visibleRows}
      {...lowRows}
      ListFooterComponent={<ListEnd list={list} />}
      contentContainerStyle={styles.content}
      data={lines}
      initialNumToRender={firstRows}
      inverted
      keyExtractor={({ chat }) => keyOf(chat)}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: NEAR }}
      onEndReached={() => void list.onEndReached()}
      onEndReachedThreshold={2}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        // A list that is covered by another page has no height, and a browser reports it as
        // scrolled to the newest message.
        if (layoutMeasurement.height > 0) onScroll(contentOffset.y < NEAR);
      }}
      ref={ref}
      renderItem={({ item }) => (
        <ErrorBoundary record={item.chat}>
          <MessageLine {...item} ownId={ownId} role={role} roomId={roomId} />
        </ErrorBoundary>
      )}
      scrollEventThrottle={100}
      style={styles.list}
      testID="messages"
    />
  );
}

export const keyOf = ({ tempId, _id = '' }: RoomMessage) => tempId ?? _id;

/**
 * `initialNumToRender`. It grows with new messages: otherwise the oldest rendered rows, which the
 * user may be reading, would disappear for a moment.
 */
function useFirstRows(chats: RoomMessage[]) {
  const { length } = chats;
  const last = chats.at(-1);
  const oldest = last && keyOf(last);
  const [before, setBefore] = useState({ length, oldest, rows: FIRST_ROWS });
  if (before.length !== length || before.oldest !== oldest) {
    const index = chats.findLastIndex((chat) => keyOf(chat) === before.oldest);
    const rows = index < 0 ? length : index + 1;
    setBefore({ length, oldest, rows: before.length > 0 ? rows : FIRST_ROWS });
  }
  return lowRows.disableVirtualization ? before.rows : FIRST_ROWS;
}

const knownLines = new WeakMap<RoomMessage, Line>();

/** The same object until something in it changes, so that its row doesn't render again. */
function lineOf(chat: RoomMessage, older: Line['older'], unread: Line['unread']): Line {
  const before = knownLines.get(chat);
  if (before && before.older === older && before.unread === unread) return before;
  const line = { chat, older, unread };
  knownLines.set(chat, line);
  return line;
}

/** The first unread message, and how many there are. */
function findUnseen(chats: RoomMessage[], ownId: string, unseen: Unseen | undefined) {
  const { since, until = '9' } = unseen ?? {};
  if (since === undefined) return undefined;
  const isUnseen = ({ createdAt = '', sender, tempId }: RoomMessage) =>
    createdAt > since && createdAt <= until && !tempId && sender?.id !== ownId;
  const index = chats.findLastIndex(isUnseen);
  // Older unread messages may not be loaded yet.
  if (index < 0 || index === chats.length - 1) return undefined;
  return { index, count: chats.slice(0, index + 1).filter(isUnseen).length };
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.white_6 },
  content: { paddingTop: 8 },
});
