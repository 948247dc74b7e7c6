/*
 * Lists the user's chat rooms under the onboarding card and the fixed links. The fetched rooms
 * feed the list, and each becomes a GroupThread inside its own error boundary, so that a room that
 * fails to render does not take the other rows with it. Entering the page also runs the hooks for
 * the notification popup and the timed home page event.
 */
import { FlatList, StyleSheet } from 'react-native';

import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { ListState } from '@/components/states/ListState';
import { OnlinePage } from '@/components/states/OnlinePage';
import { useRoomsFetch } from '@/hooks/api/chat/rooms';
import { useShowNotifPermissionPopupOnFocus } from '@/hooks/notifications/useShowNotifPermissionPopupOnFocus';
import { useTimedEvent } from '@/hooks/useTimedEvent';

import { FixedThreads } from './FixedThreads';
import { GroupThread } from './GroupThread';
import { MovingRow } from './MovingRow';
import { ThreadPlaceholders } from './ThreadRow';
import { ThreadsOnboarding } from './ThreadsOnboarding';

/** The first page of the app: links to its main pages, and the user's chat rooms. */
export function Threads() {
  // Its data fills the rows and its state decides what stands in for them: nothing at all for a
  // user without rooms, otherwise ListState, with placeholder rows while loading.
  const rooms = useRoomsFetch();
  useShowNotifPermissionPopupOnFocus();
  useTimedEvent('home_page');

  return (
    <OnlinePage>
      <FlatList
        CellRendererComponent={MovingRow}
        contentContainerStyle={styles.list}
        data={rooms.data}
        keyExtractor={({ id }) => id}
        ListEmptyComponent={
          rooms.state === 'empty' ? null : (
            <ListState
              empty={{ text: '', showImage: false }}
              list={rooms}
              loading={<ThreadPlaceholders />}
            />
          )
        }
        ListHeaderComponent={
          <>
            <ThreadsOnboarding />
            <FixedThreads />
          </>
        }
        renderItem={({ item }) => (
          <ErrorBoundary record={item}>
            <GroupThread group={item} />
          </ErrorBoundary>
        )}
        windowSize={7} // each mounted row fetches its room's messages
      />
    </OnlinePage>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 20 } });
