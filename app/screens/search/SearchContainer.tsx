/*
 * Holds what is typed and the chosen filter, and swaps the page body on them. The typed text is
 * trimmed and debounced into a query: while that is empty the page shows banners and suggested
 * terms, otherwise the result tabs. A picked suggestion only replaces the text, so it passes
 * through the same pause as typing. The filter skips the pause and reaches the tabs as soon as it
 * is applied.
 */
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, type TextInput } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Banners } from '@/components/banners/Banners';
import { Filter } from '@/components/search/Filter';
import { RecentSearch } from '@/components/search/RecentSearch';
import { SearchHeader } from '@/components/search/SearchHeader';
import { OnlinePage } from '@/components/states/OnlinePage';
import { BannerLocation } from '@/hooks/api/banners';
import type { RecipeSearchFilter } from '@/hooks/api/search';
import { useDebouncedValue } from '@/hooks/useDebouncedValue';
import { usePageReady } from '@/hooks/usePageReady';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { dismissKeyboard } from '@/platform/keyboard';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors } from '@/theme';

import { PopularSearch } from './PopularSearch';
import { SearchTabs } from './SearchTabs';

const TYPING_PAUSE = 500; // ms without a keystroke

/** Searches recipes, challenges, events, live streams and people at once. */
export function SearchContainer() {
  const isReady = usePageReady();
  const [text, setText] = useState('');
  const [filter, setFilter] = useState<RecipeSearchFilter>({});
  const filterScreen = useVisibilityToggle();
  // Trimming comes first, so "   " gives an empty query and "soup " gives the same query as
  // "soup", with no new search.
  const query = useDebouncedValue(text.trim(), TYPING_PAUSE) ?? '';
  const input = useRef<ComponentRef<typeof TextInput>>(null);

  useEffect(() => {
    logAnalytics('vm_visit_search');
    mixpanel.track('search_page_visit');
  }, []);
  // The field takes the focus once the page reports ready, not on mount.
  useEffect(() => {
    if (isReady) input.current?.focus();
  }, [isReady]);

  // Used by both the recent and the popular terms.
  const pick = (term: string) => {
    logAnalytics('vm_search_select', { term });
    setText(term);
  };
  const openFilter = () => {
    logAnalytics('vm_search_toggle_filter');
    filterScreen.onToggleVisibility(true);
  };
  // The whole filter is replaced, not merged with the one before.
  const applyFilter = (chosen: RecipeSearchFilter) => {
    setFilter(chosen);
    logAnalytics('vm_search_filters_apply');
    filterScreen.onToggleVisibility(false);
  };
  // Taps that a child handles must get through while the keyboard is open; otherwise the first tap
  // on a suggestion would only close the keyboard.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <SearchHeader
        filter={filter}
        onChangeText={setText}
        onPressFilter={openFilter}
        ref={input}
        testID="search_input"
        text={text}
      />
      <OnlinePage>
        {query ? (
          <SearchTabs filter={filter} query={query} />
        ) : (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            onScrollBeginDrag={() => dismissKeyboard()}>
            <Banners location={BannerLocation.search} />
            {isReady && (
              <>
                <RecentSearch onPress={pick} />
                <PopularSearch onPress={pick} />
              </>
            )}
          </ScrollView>
        )}
      </OnlinePage>
      <Filter
        isVisible={filterScreen.isVisible}
        onApplyFilter={applyFilter}
        onClose={filterScreen.onToggleVisibility}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
