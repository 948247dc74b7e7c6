/*
 * Offers cooking times as a filter for the recipe search. The options come from a query, a press
 * marks one of them locally, and only the apply button sends the matching range to the parent.
 * Closing the screen sends no filter.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { OverlayScreen } from '@/components/overlay/OverlayScreen';
import { ListState } from '@/components/states/ListState';
import { PageLoader } from '@/components/states/PageLoader';
import { useSearchCookingTime, type RecipeSearchFilter } from '@/hooks/api/search';
import { useTranslation } from '@/i18n';
import { logAnalytics } from '@/services/analytics';
import { styling, textStyles } from '@/theme';

import { Option } from './Option';

interface FilterProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  onApplyFilter: (filter: RecipeSearchFilter) => void;
}

/**
 * The screen with the filters of a recipe search. It remembers the choice; the parent closes it.
 */
export function Filter({ isVisible, onClose, onApplyFilter }: FilterProps) {
  const { t } = useTranslation();
  const list = useSearchCookingTime();
  // Holds an id rather than the whole option; undefined means none. The state lives as long as the
  // component stays mounted, so a choice survives while the parent merely switches isVisible, even
  // one that was not applied.
  const [chosenId, setChosenId] = useState<number>();

  // Pressing the chosen option again clears it: with 3 chosen, 3 leads to none and 5 leads to 5.
  // Both kinds of press are logged.
  const choose = (id: number) => {
    logAnalytics('vm_search_filter_click', { filter: 'executionTime' });
    setChosenId(id === chosenId ? undefined : id);
  };
  // The range is looked up at this moment, so an option from 10 to 30 gives { range: [10, 30] }.
  // With nothing chosen, or an id no longer in the list, the parent gets an empty object, a filter
  // without a range, and nothing is logged.
  const apply = () => {
    const chosen = list.data.find(({ id }) => id === chosenId);
    if (chosen) logAnalytics('vm_search_toggle_sort');
    onApplyFilter(chosen ? { range: [chosen.min, chosen.max] } : {});
  };
  // The options are mapped regardless of what ListState shows, which relies on list.data being an
  // array even before anything has loaded.
  return (
    <OverlayScreen isVisible={isVisible} onClose={onClose}>
      <HeaderComponent
        isBack
        onBack={() => onClose(false)}
        title={t('search:SEARCH_SORT_FILTER')}
      />
      <ScrollView contentContainerStyle={styles.body}>
        <Text role="heading" style={styles.title}>
          {t('search:SEARCH_COOKING_TIME')}
        </Text>
        <ListState empty={{ text: '' }} list={list} loading={<PageLoader />} />
        <View style={styles.options}>
          {list.data.map(({ id, name }) => (
            <Option
              id={id}
              isSelected={id === chosenId}
              key={id}
              name={`${name} ${t('search:SEARCH_MINUTES')}`}
              onPress={() => choose(id)}
            />
          ))}
        </View>
      </ScrollView>
      <Button onPress={apply} style={styles.apply} title={t('search:SEARCH_FILTER_APPLY')} />
    </OverlayScreen>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, padding: styling.margin },
  title: textStyles.title,
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: styling.gap },
  apply: { margin: styling.margin },
});
