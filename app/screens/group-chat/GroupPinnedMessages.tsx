/*
 * Shows a room's pinned messages on a page of their own, with the same rows as the chat. The
 * messages and the room are fetched separately by the route's id; the room only supplies the
 * user's role, so rows can appear before it has loaded. The list is inverted, which puts index 0
 * at the bottom and makes index + 1 the message above.
 */
import { FlatList, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { useFetchPinnedMessages } from '@/hooks/api/chat/roomChats';
import { useGetGroupInfo } from '@/hooks/api/chat/rooms';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';
import { useOwnId } from '@/store/ownId';
import { colors } from '@/theme';

import { MessageLine } from './MessageLine';

/** A room's pinned messages, as they look in the chat. */
export function GroupPinnedMessages({ route }: ScreenProps<'Group Chat'>) {
  const { id } = route.params;
  const { t } = useTranslation();
  const { data: room } = useGetGroupInfo(id);
  const { data: messages } = useFetchPinnedMessages(id);
  // MessageLine compares this id with a sender's by ===, so it has to be a string and not a
  // number.
  const ownId = String(useOwnId());
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack title={t('groups:PIN_MESSAGES')} />
      <FlatList
        contentContainerStyle={styles.content}
        data={messages}
        inverted
        keyExtractor={({ _id }) => _id}
        renderItem={({ item, index }) => (
          <ErrorBoundary record={item}>
            <MessageLine
              chat={item}
              older={messages[index + 1]}
              ownId={ownId}
              role={room?.member.role}
              roomId={id}
              unread={undefined}
            />
          </ErrorBoundary>
        )}
        style={styles.list}
        testID="pinned_messages"
      />
    </SafeAreaView>
  );
}

/**
 * In an inverted list the top padding of the content appears at the bottom of the screen, below
 * the first message.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { flex: 1, backgroundColor: colors.white_6 },
  content: { paddingTop: 8 },
});
