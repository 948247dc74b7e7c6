/*
 * Runs one search hook for five kinds of result and shows them as a strip of tabs above a pager.
 * The tabs array feeds both, so a tab and its page share an index. Pressing a tab only asks the
 * pager to turn; the pager reports the turn through onTurn, which sets the current index, marks
 * the tab and scrolls the strip. Four pages go through Results, which fills in the common list
 * settings, while live streams use their own grid.
 */
import { useEffect, useRef, useState, type ComponentProps, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { EventCard, EventPlaceholders } from '@/components/events/EventCard';
import { LivestreamGrid } from '@/components/livestreams/LivestreamGrid';
import { Pager, type PagerHandle } from '@/components/paging/Pager';
import { PagedList } from '@/components/states/PagedList';
import { RowPlaceholders } from '@/components/states/Placeholders';
import { useStartAtTop } from '@/components/states/useStartAtTop';
import { useSearchResults, type RecipeSearchFilter } from '@/hooks/api/search';
import { useLayout } from '@/hooks/useLayout';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { dismissKeyboard } from '@/platform/keyboard';
import { colors, fonts, textStyles } from '@/theme';

import { ChallengeCard } from './ChallengeCard';
import { CreatorCard } from './CreatorCard';
import { RecipeSearchCard } from './RecipeSearchCard';
import { ResultPlaceholders } from './ResultCard';

interface SearchTabsProps {
  query: string;
  filter: RecipeSearchFilter;
}

const BEFORE = 60; // points of the previous tab that stay visible
/**
 * Given to the lists as their first batch to render; the others follow after it.
 */
const IN_SIGHT = 7; // enough results for a tall phone; more would delay the first ones

/**
 * The results, one page per kind. All kinds are searched at once, so that every tab shows its
 * count.
 */
export function SearchTabs({ query, filter }: SearchTabsProps) {
  const { t } = useTranslation();
  const found = useSearchResults(query, filter);
  // The grid isn't built by Results, so it gets its own ref from useStartAtTop here.
  const liveList = useStartAtTop<Livestream>(found.live);
  const [current, setCurrent] = useState(0);
  const pager = useRef<PagerHandle>(null);
  const { layout, onLayout } = useLayout();
  const strip = useRef<ScrollView>(null);
  // Kept in a ref because measuring a tab needn't render anything; the values are read only when
  // the current tab changes.
  const positions = useRef<number[]>([]); // of the tabs
  useEffect(() => {
    // A tab at x = 200 scrolls the strip to 140, and one at x = 40 would give -20, which is raised
    // to 0. A tab that isn't measured yet counts as 0.
    strip.current?.scrollTo({ x: Math.max(0, (positions.current[current] ?? 0) - BEFORE) });
  }, [current]);

  // The order here is the order of both tabs and pages. The titles also serve as keys, so they
  // must differ from each other in every language. With satisfies the entries are checked but keep
  // their inferred types.
  const tabs = [
    {
      title: t('search:SEARCH_RECIPE'),
      list: found.recipes,
      page: (
        <Results
          list={found.recipes}
          renderItem={({ item }) => <RecipeSearchCard recipe={item} />}
        />
      ),
    },
    {
      title: t('search:SEARCH_CHALLENGES'),
      list: found.challenges,
      page: (
        <Results
          list={found.challenges}
          renderItem={({ item }) => <ChallengeCard challenge={item} />}
        />
      ),
    },
    {
      title: t('search:SEARCH_EVENTS'),
      list: found.events,
      page: (
        <Results
          list={found.events}
          loading={<EventPlaceholders />}
          renderItem={({ item }) => <EventCard event={item} />}
        />
      ),
    },
    {
      title: t('search:SEARCH_LIVE'),
      list: found.live,
      page: (
        <LivestreamGrid
          empty={{ text: t('search:SEARCH_EMPTY') }}
          list={found.live}
          onScrollBeginDrag={() => dismissKeyboard()}
          ref={liveList}
          testIDOf={() => 'ls_card_search'}
        />
      ),
    },
    {
      title: t('search:SEARCH_CREATORS'),
      list: found.creators,
      page: (
        <Results
          list={found.creators}
          loading={<RowPlaceholders />}
          renderItem={({ item }) => <CreatorCard creator={item} />}
        />
      ),
    },
  ] satisfies { title: string; list: { total: number | undefined }; page: ReactElement }[];

  // The pager needs a height in points, so it is mounted only after the View around it has been
  // measured. An unknown total shows as a blank, which keeps the line's height, whereas a total of
  // 0 shows as (0).
  return (
    <>
      <ScrollView
        contentContainerStyle={styles.tabs}
        horizontal
        keyboardShouldPersistTaps="handled"
        ref={strip}
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}>
        {tabs.map(({ title, list }, index) => (
          <Touchable
            aria-selected={index === current}
            key={title}
            onLayout={({ nativeEvent }) => {
              // Runs again when the tab's layout changes, for example when a count widens the tabs
              // before it.
              positions.current[index] = nativeEvent.layout.x;
            }}
            onPress={() => pager.current?.turnTo(index)}
            role="tab"
            style={[styles.tab, index === current && styles.active]}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <Text style={styles.count}>{list.total === undefined ? ' ' : `(${list.total})`}</Text>
          </Touchable>
        ))}
      </ScrollView>
      <View onLayout={onLayout} style={styles.pages}>
        {layout && (
          <Pager
            height={layout.height}
            onTurn={setCurrent}
            pages={tabs}
            ref={pager}
            renderPage={({ page }) => page}
          />
        )}
      </View>
    </>
  );
}

/**
 * The order of the props matters: what stands before the spread is a default that a page may
 * replace, as events and creators do with loading. What stands after it is fixed for all lists.
 * The type leaves out empty and ref because both are set here.
 */
function Results<T extends object>(
  props: Omit<ComponentProps<typeof PagedList<T>>, 'empty' | 'ref'>
) {
  const { t } = useTranslation();
  const ref = useStartAtTop<T>(props.list);
  return (
    <PagedList
      initialNumToRender={IN_SIGHT}
      loading={<ResultPlaceholders />}
      onScrollBeginDrag={() => dismissKeyboard()} // the keyboard covers the last results
      {...props}
      ref={ref}
      contentContainerStyle={styles.list}
      empty={{ text: t('search:SEARCH_EMPTY') }}
    />
  );
}

/**
 * The strip must not grow, or it would take height from the pages. Its content does grow, so that
 * few tabs still fill the width. Each tab has a transparent border of 3 points, so marking one
 * changes a colour and moves nothing.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, borderBottomWidth: 0.5, borderBottomColor: colors.gray_7 },
  tabs: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 50,
    paddingHorizontal: 8,
    borderBottomWidth: 3,
    borderBottomColor: colors.transparent,
  },
  active: { borderBottomColor: colors.green_4 },
  title: { ...textStyles.text, fontFamily: fonts.lato.bold },
  count: { ...textStyles.small, color: colors.gray_2 },
  pages: { flex: 1 },
  list: { paddingVertical: 12 },
});
