/*
 * Shows the challenges page: banners, a row of tabs and the challenges of the selected tab, all in
 * one list. The outer component mounts the inner one only when the page is ready, so the inner
 * queries start no earlier. Inside, the tabs are fetched first, the chosen id picks one of them,
 * and that tab is the input of the challenge query.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Banners } from '@/components/banners/Banners';
import { ChipTabs } from '@/components/controls/ChipTabs';
import { OnlinePage } from '@/components/states/OnlinePage';
import { PagedList } from '@/components/states/PagedList';
import { BannerLocation } from '@/hooks/api/banners';
import { useChallengeFilters, useChallengeTabs } from '@/hooks/api/challenges';
import { usePageReady } from '@/hooks/usePageReady';
import { useTimedEvent } from '@/hooks/useTimedEvent';
import { useTranslation } from '@/i18n';
import { logAnalytics } from '@/services/analytics';

import { ChallengePlaceholders, ChallengeRow } from './ChallengeRow';

/** The challenges of one tab at a time; the server names the tabs. */
export function ChallengesContainer() {
  useTimedEvent('challenges_page');
  const isReady = usePageReady();
  return <OnlinePage>{isReady && <ChallengeFilter />}</OnlinePage>;
}

function ChallengeFilter() {
  const { t } = useTranslation();
  const tabs = useChallengeTabs();
  // Holds the id and not the tab, so the choice survives a refetch that brings new tab objects.
  const [chosen, choose] = useState<number>();
  // Before the first tap no id matches, so the first tab is used; the same happens when the chosen
  // tab is gone from a later answer. Without tabs the result is undefined, and the list then takes
  // state and refetch from the tabs' query.
  const tab = tabs.data.find(({ id }) => id === chosen) ?? tabs.data[0];
  const list = useChallengeFilters(tab);
  return (
    <PagedList
      ListHeaderComponent={
        <>
          <Banners location={BannerLocation.challenges} />
          <ChipTabs
            // A count that came later would move the other chips.
            count={list.state === 'loading' ? '…' : list.total}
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

const styles = StyleSheet.create({ list: { paddingTop: 12 } });
