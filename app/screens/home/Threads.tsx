import { FlatList, StyleSheet } from 'react-native';

import { KeepApart } from '@/components/states/KeepApart';
import { OfflineState } from '@/components/states/OfflineState';
import { useRoomsFetch } from '@/hooks/api/rooms';
import { useShowNotifPermissionPopupOnFocus } from '@/hooks/notifications/useShowNotifPermissionPopupOnFocus';
import { useNetInfo } from '@/hooks/useNetInfo';
import { useTimedEvent } from '@/hooks/useTimedEvent';
import { colors } from '@/theme';

import { FixedThreads } from './FixedThreads';
import { GroupThread } from './GroupThread';
import { ThreadsOnboarding } from './ThreadsOnboarding';

/** The first page of the app: the ways into it, and the user's chat rooms. */
export function Threads() {
  const { data: rooms } = useRoomsFetch();
  const { isConnected } = useNetInfo();
  useShowNotifPermissionPopupOnFocus();
  useTimedEvent('home_page');

  if (!isConnected) return <OfflineState />;
  return (
    <FlatList
      contentContainerStyle={styles.list}
      data={rooms}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={
        <>
          <ThreadsOnboarding />
          <FixedThreads />
        </>
      }
      renderItem={({ item }) => (
        <KeepApart record={item}>
          <GroupThread group={item} />
        </KeepApart>
      )}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingBottom: 20 },
});
