/*
 * Shows events under a row of tabs that come from the server, and loads the list of the selected
 * tab only. `Events` fetches the tabs and keeps the choice; `EventsList` fetches and draws the
 * events of the tab it is given. While there is no tab, the state of the tab request takes the
 * place of the list.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChipTabs } from '@/components/controls/ChipTabs';
import { EventCard, EventPlaceholders } from '@/components/events/EventCard';
import { ListState } from '@/components/states/ListState';
import { OnlinePage } from '@/components/states/OnlinePage';
import { PagedList } from '@/components/states/PagedList';
import { useEventsList, useEventsTab } from '@/hooks/api/events';
import { useTranslation } from '@/i18n';
import type { EventTab } from '@/models/records';
import { mixpanel } from '@/services/analytics';

/** The events of one tab at a time; the server names the tabs. */
export function Events() {
  const { t } = useTranslation();
  const tabs = useEventsTab();
  // Holds the id and not the tab, so the choice survives a reload that brings new tab objects. It
  // is undefined until the first tap.
  const [chosen, choose] = useState<number>();
  // Without a choice, or if the chosen tab is gone after a reload, the first tab is used. With
  // tabs 3 and 7, choosing 7 gives 7; if 7 then disappears, 3 is shown. No tabs at all give
  // undefined.
  const tab = tabs.data.find(({ id }) => id === chosen) ?? tabs.data[0];
  useEffect(() => {
    mixpanel.track('experiences_events_page');
  }, []);

  // The `key` makes React build a new list for each tab, so the scroll position of one isn't
  // carried over to the next.
  return (
    <OnlinePage>
      <ChipTabs onSelect={({ id }) => choose(id)} selected={tab?.id} tabs={tabs.data} />
      {tab ? (
        <EventsList key={tab.id} tab={tab} />
      ) : (
        <View style={styles.list}>
          <ListState
            empty={{ text: t('events:NO_EVENT') }}
            list={tabs}
            loading={<EventPlaceholders />}
          />
        </View>
      )}
    </OnlinePage>
  );
}

/**
 * Separate from `Events` because its fetch hook needs a tab, which may not exist there yet.
 */
function EventsList({ tab }: { tab: EventTab }) {
  const { t } = useTranslation();
  return (
    <PagedList
      contentContainerStyle={styles.list}
      empty={{ text: t('events:NO_EVENT') }}
      list={useEventsList(tab)}
      loading={<EventPlaceholders />}
      renderItem={({ item }) => <EventCard event={item} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 6, paddingBottom: 20 } });
