/*
 * Shows one user's livestreams in two tabs, as a paged list of upcoming ones or a grid of past
 * ones. The screen waits for the page to be ready before it mounts Streams, which calls the
 * fetching hooks for both tabs. Which tab is visible follows from the user's choice or, without
 * one, from whether the upcoming list turned out empty.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ChipTabs } from '@/components/controls/ChipTabs';
import { BackIcon } from '@/components/header/BackIcon';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { LivestreamGrid } from '@/components/livestreams/LivestreamGrid';
import { PagedList } from '@/components/states/PagedList';
import { useFetchUserLivestream } from '@/hooks/api/livestreams';
import { usePageReady } from '@/hooks/usePageReady';
import { useTranslation } from '@/i18n';
import { go, push } from '@/routing/navigate';
import { openLivestream } from '@/routing/openLivestream';
import type { ScreenProps } from '@/routing/routes';
import { colors } from '@/theme';

import { LiveUpcomingCard, UpcomingPlaceholders } from './LiveUpcomingCard';

/**
 * The constant assertion keeps the ids as literal types, from which the filter's type is derived.
 */
const tabs = [
  { id: 'upcoming', name: 'livestream:LIVE_UPCOMING' },
  { id: 'past', name: 'livestream:LIVE_PAST' },
] as const;

/** A user's upcoming and past streams. */
export function UserLivestream({ route }: ScreenProps<'User Livestreams'>) {
  const { t } = useTranslation();
  // Both form the key of Streams, so opening the screen for another user or filter starts without
  // the tab chosen earlier.
  const { id, filter } = route.params;
  const isReady = usePageReady();
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent
        isLeft
        isUppercase
        renderLeftIcon={() => <BackIcon onPress={() => go('Profile')} size={20} />}
        title={t('livestream:LIVE_STREAM')}
      />
      {isReady && <Streams filter={filter} key={`${id} ${filter}`} userId={id} />}
    </SafeAreaView>
  );
}

interface StreamsProps {
  userId: number;
  filter: (typeof tabs)[number]['id'] | undefined;
}

/** Until the user selects a tab, it shows past streams if none are planned. */
function Streams({ userId, filter }: StreamsProps) {
  const { t } = useTranslation();
  // Both lists are requested whichever tab is visible: the upcoming one decides the first tab, and
  // the past one may have to take its place.
  const upcoming = useFetchUserLivestream(userId, 'upcoming');
  const past = useFetchUserLivestream(userId, 'past');
  // A filter of 'past' counts as a choice. 'upcoming' doesn't, so an empty upcoming list still
  // gives way to the past one.
  const [chosen, choose] = useState<StreamsProps['filter']>(filter === 'past' ? filter : undefined);
  // While the upcoming list is loading its state isn't 'empty', so that tab and its placeholders
  // come first. Deleting the last upcoming stream can likewise move the page to the past tab,
  // unless a tab was chosen.
  const selected = chosen ?? (upcoming.state === 'empty' ? 'past' : 'upcoming');
  return (
    <>
      <ChipTabs
        onSelect={({ id }) => choose(id)}
        selected={selected}
        tabs={tabs.map(({ id, name }) => ({ id, name: t(name) }))}
      />
      {selected === 'upcoming' ? (
        <PagedList
          empty={{
            text: t('livestream:NO_SCHEDULED_SESSION'),
            buttonText: t('livestream:SCHEDULE_STREAM'),
            // Reached by users who selected the upcoming tab themselves; without a choice, an
            // empty list shows the past streams.
            onButtonPress: () => push('Create Livestream'),
          }}
          list={upcoming}
          loading={<UpcomingPlaceholders />}
          renderItem={({ item }) => (
            <LiveUpcomingCard
              deleteCallback={upcoming.refetch}
              livestream={item}
              onPress={() => openLivestream(item, true)}
            />
          )}
        />
      ) : (
        <LivestreamGrid
          empty={{ text: t('livestream:NO_CURRENT_LIVESTREAMS') }}
          list={past}
          onPress={(stream) => openLivestream(stream, false)}
          testIDOf={({ id }, index) => `ls_card_${index}_${id}`}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
