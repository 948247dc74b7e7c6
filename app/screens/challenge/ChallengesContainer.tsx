import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Banners } from '@/components/banners/Banners';
import { ChipTabs } from '@/components/controls/ChipTabs';
import { OfflineState } from '@/components/states/OfflineState';
import { PagedList } from '@/components/states/PagedList';
import { BannerLocation } from '@/hooks/api/banners';
import { useChallengeFilters, useChallengeTabs } from '@/hooks/api/challenges';
import { useNetInfo } from '@/hooks/useNetInfo';
import { usePageReady } from '@/hooks/usePageReady';
import { useTimedEvent } from '@/hooks/useTimedEvent';
import { useTranslation } from '@/i18n';
import { logAnalytics } from '@/services/analytics';
import { colors } from '@/theme';

import { ChallengePlaceholders, ChallengeRow } from './ChallengeRow';

/** The challenges of one tab at a time; the server names the tabs. */
export function ChallengesContainer() {
  useTimedEvent('challenges_page');
  const { isConnected } = useNetInfo();
  const isReady = usePageReady();
  if (!isConnected) return <OfflineState />;
  return <View style={styles.page}>{isReady && <ChallengeFilter />}</View>;
}

function ChallengeFilter() {
  const { t } = useTranslation();
  const tabs = useChallengeTabs();
  const [chosen, choose] = useState<number>();
  const tab = tabs.data.find(({ id }) => id === chosen) ?? tabs.data[0];
  const list = useChallengeFilters(tab);
  return (
    <PagedList
      ListHeaderComponent={
        <>
          <Banners location={BannerLocation.challenges} />
          <ChipTabs
            count={list.total ?? 0}
            onSelect={({ id, name }) => {
              logAnalytics('vm_toggle_challenge', { name });
              choose(id);
            }}
            selected={tab?.id}
            tabs={tabs.data}
          />
        </>
      }
      contentContainerStyle={styles.list}
      empty={{ text: t('challenges:CHALLENGES_EMPTY'), message: tab?.name }}
      list={tab ? list : { ...list, state: tabs.state, refetch: tabs.refetch }}
      loading={<ChallengePlaceholders />}
      renderItem={({ item }) => <ChallengeRow challenge={item} />}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingTop: 12 },
});
