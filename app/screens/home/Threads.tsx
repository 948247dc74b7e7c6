import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { UnhappyState } from '@/components/states/UnhappyState';
import { useRoomsFetch } from '@/hooks/api/rooms';
import { useShowNotifPermissionPopupOnFocus } from '@/hooks/notifications/useShowNotifPermissionPopupOnFocus';
import { useNetInfo } from '@/hooks/useNetInfo';
import { useTranslation } from '@/i18n';
import { mixpanel } from '@/services/analytics';
import { colors } from '@/theme';

import { FixedThreads } from './FixedThreads';
import { GroupThread } from './GroupThread';
import { ThreadsOnboarding } from './ThreadsOnboarding';

/** The first page of the app: the ways into it, and the user's chat rooms. */
export function Threads() {
  const { t } = useTranslation();
  const { data: rooms } = useRoomsFetch();
  const { isConnected, isLoading, refresh } = useNetInfo();
  useShowNotifPermissionPopupOnFocus();
  useEffect(() => {
    mixpanel.timeEvent('home_page');
    return () => mixpanel.track('home_page');
  }, []);

  if (!isConnected) {
    return (
      <UnhappyState
        buttonText={t('general:GENERAL_OFFLINE_RETRY')}
        isLoading={isLoading}
        message={t('general:GENERAL_OFFLINE_TEXT')}
        onButtonPress={refresh}
        text={t('general:GENERAL_OFFLINE')}
      />
    );
  }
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
      renderItem={({ item }) => <GroupThread group={item} />}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingBottom: 20 },
});
