/*
 * Shows a grid of recipes for one filter, which is chosen from a scrolling row of chips or from a
 * panel with all filters. Both ways go through `select`, which also scrolls the row to the chosen
 * chip. `useSelection` keeps the selected key and lets a filter from the route take effect again.
 * The key is then matched against the loaded filters, and the result drives the chips, the panel
 * and the grid alike.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Chip } from '@/components/controls/Chip';
import { IconButton } from '@/components/controls/IconButton';
import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import { useFeedRecipes, useFeedRecipesFilters, type FeedFilter } from '@/hooks/api/feed';
import { useScrollEnd } from '@/hooks/useScrollEnd';
import { useTimedEvent } from '@/hooks/useTimedEvent';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics } from '@/services/analytics';
import { colors, styling } from '@/theme';

import { AllFilters } from './AllFilters';

/**
 * The key selected at first when the route names no filter.
 */
const NEW = 1;
/**
 * This filter's scrolling is logged under an event name of its own.
 */
const CURATED = 2;

/** Recipes, by one filter at a time. */
export function FeedRecipes({ route }: ScreenProps<'Feed Recipes'>) {
  const { t, translate } = useTranslation();
  useTimedEvent('home_recipes_page');
  const { data: filters, loadedAt } = useFeedRecipesFilters();
  const [selected, setSelected] = useSelection(route.params?.filter, loadedAt);
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const chips = useRef<ScrollView>(null);
  // The left edge of each chip by filter key, filled in as the chips are laid out. A ref is
  // enough, because a new position needn't render anything.
  const positions = useRef(new Map<number, number>());
  const select = (key: number) => {
    setSelected(key);
    // Stops 5 points before the chip, so it doesn't touch the edge: one at 130 scrolls the row to
    // 125. This matters most for choices in the panel, whose chip may be out of sight in the row.
    chips.current?.scrollTo({ x: (positions.current.get(key) ?? 0) - 5 });
  };
  // `selected` may name a filter that the server doesn't send; then the first one is used. Before
  // the filters load, the result is undefined and no grid is drawn.
  const filter = filters.find(({ key }) => key === selected) ?? filters[0];
  // The grid has the filter's key as its own, so a change of filter mounts a new one that starts
  // at the top.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <ScrollView
          contentContainerStyle={styles.chips}
          horizontal
          ref={chips}
          showsHorizontalScrollIndicator={false}>
          {filters.map(({ key, name }) => (
            <Chip
              isSelected={key === filter?.key}
              key={key}
              label={translate(name).toUpperCase()}
              onLayout={({ nativeEvent }) => positions.current.set(key, nativeEvent.layout.x)}
              onPress={() => select(key)}
            />
          ))}
        </ScrollView>
        <IconButton
          icon={{ set: 'material', name: 'keyboard-arrow-down' }}
          label={t('general:GENERAL_MORE')}
          onPress={onToggleVisibility}
          testID="all_filters_btn"
        />
      </View>
      {filter && <FilterRecipeGrid filter={filter} key={filter.key} />}
      {isVisible && (
        <AllFilters
          filters={filters}
          onClose={() => onToggleVisibility(false)}
          onSelect={select}
          selected={filter?.key}
        />
      )}
    </View>
  );
}

/** The selected filter. One from a link is selected again after each loading of the filters. */
function useSelection(wanted: number | undefined, loadedAt: number) {
  const [selected, setSelected] = useState(wanted ?? NEW);
  // What the route and the loading time were when the selection was last matched to them.
  const [last, setLast] = useState({ wanted, loadedAt });
  // Setting state while rendering makes React repeat this render before it goes on to the
  // children, so the old filter isn't shown first, as it would be with an effect. `setLast` makes
  // the condition false the next time; without it, this would loop.
  if (last.wanted !== wanted || last.loadedAt !== loadedAt) {
    setLast({ wanted, loadedAt });
    // A route without a filter leaves the user's choice alone. With filter 2 in the route, someone
    // who taps 5 stays on 5 until the filters are loaded again, and is then back on 2.
    if (wanted) setSelected(wanted);
  }
  return [selected, setSelected] as const;
}

/**
 * A component of its own so that its hooks run only with an existing filter.
 */
function FilterRecipeGrid({ filter }: { filter: FeedFilter }) {
  const { t } = useTranslation();
  const onScroll = useScrollEnd(() =>
    logAnalytics(filter.key === CURATED ? 'vm_curated_recipes_scroll' : 'vm_scroll_feed_recipes')
  );
  return (
    <VerticalScrollList
      empty={{ text: t('search:SEARCH_EMPTY') }}
      list={useFeedRecipes(filter)}
      onScroll={onScroll}
      pageName="Feed"
      pageSection="Recipes"
      testID="filtered_recipes"
    />
  );
}

/**
 * The arrow button is outside the scrolling row, so it stays in place while the chips move.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', paddingRight: 4, paddingVertical: 4 },
  chips: { gap: 8, paddingLeft: styling.margin, paddingRight: 8 },
});
