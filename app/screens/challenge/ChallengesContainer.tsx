import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Banners } from '@/components/banners/Banners';
import { Chip } from '@/components/controls/Chip';
import { OfflineState } from '@/components/states/OfflineState';
import { PagedList } from '@/components/states/PagedList';
import { BannerLocation } from '@/hooks/api/banners';
import { useChallengeFilters, useChallengeTabs } from '@/hooks/api/challenges';
import { useNetInfo } from '@/hooks/useNetInfo';
import { usePageReady } from '@/hooks/usePageReady';
import { useTimedEvent } from '@/hooks/useTimedEvent';
import { useTranslation } from '@/i18n';
import type { ChallengeTab } from '@/models/records';
import { logAnalytics } from '@/services/analytics';
import { colors, styling } from '@/theme';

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
          <FilterTabs
            onPress={({ id, name }) => {
              logAnalytics('vm_toggle_challenge', { name });
              choose(id);
            }}
            selected={tab}
            tabs={tabs.data}
            total={list.total}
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

interface FilterTabsProps {
  tabs: ChallengeTab[];
  selected: ChallengeTab | undefined;
  total: number | undefined; // of the selected one's challenges
  onPress: (tab: ChallengeTab) => void;
}

const FilterTabs = ({ tabs, selected, total = 0, onPress }: FilterTabsProps) => (
  <FlatList
    bounces={false}
    contentContainerStyle={styles.tabs}
    data={tabs}
    extraData={[selected, total]}
    horizontal
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => {
      const isSelected = item.id === selected?.id;
      const name = item.name.toUpperCase();
      return (
        <Chip
          isSelected={isSelected}
          label={isSelected ? `${name} (${total})` : name}
          onPress={() => onPress(item)}
        />
      );
    }}
    role="tablist"
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingTop: 12 },
  strip: { minHeight: styling.touch + 12 },
  tabs: { gap: 8, paddingHorizontal: styling.margin, paddingVertical: 6 },
});
