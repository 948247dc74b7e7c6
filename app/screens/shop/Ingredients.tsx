/*
 * Shows the grocery list in category sections and lets the user tick, delete and add items. The
 * items from the query are grouped into sections, put into a steady order and handed to the list.
 * Adding happens in a search laid over the page: its answer closes that search and stores the new
 * id, and once a row with this id turns up in the sections an effect scrolls to it. If the row has
 * no position yet, the list jumps near it and the effect tries again.
 */
import { useEffect, useEffectEvent, useRef, useState, type ComponentProps } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { ListState } from '@/components/states/ListState';
import { useIngredientsActionQuery, type Grocery } from '@/hooks/api/groceryList';
import { useNetInfo } from '@/hooks/useNetInfo';
import { useRemoval } from '@/hooks/useOneAtATime';
import { useRefocusEffect } from '@/hooks/useRefocusEffect';
import { useTranslation } from '@/i18n';
import { logAnalytics } from '@/services/analytics';
import { colors, radii, styling, textStyles } from '@/theme';

import { CategoryItem, CategoryPlaceholders, CategoryTitle } from './CategoryItem';
import { IngredientSearch } from './IngredientSearch';
import { categorizeIngredients, type IngredientCategorySection } from './sections';

/** The grocery list, also without a connection: many shops have none. */
export function Ingredients() {
  const { isConnected } = useNetInfo();
  // The remaining fields, among them `state` and `refetch`, stay together as `list`, since
  // `ListState` takes them as a whole.
  const { ingredients, onToggleIngredient, onDeleteIngredient, ...list } =
    useIngredientsActionQuery();
  useRefocusEffect(list.refetch); // the list may have been changed on another device
  const sections = useSteadyOrder(categorizeIngredients(ingredients));
  // The object has no content; its identity marks one opening. An answer that arrives late is
  // compared with it, so it cannot close a search opened after it.
  const [search, setSearch] = useState<object>(); // a new object with each opening
  const { ref, showNew, renderFurther } = useScrollToNew(sections);

  const toggle = (id: number, isChecked: boolean) => {
    logAnalytics('vm_grocery_toggleCheck', { id });
    onToggleIngredient(id, isChecked);
    // A search that was open when the connection went would come back over the list.
    setSearch(undefined);
  };
  // The promise is returned, not dropped, so that `useRemoval` receives the outcome of the
  // deletion.
  const remove = useRemoval((id: number) => {
    logAnalytics('vm_grocery_delete', { id });
    return onDeleteIngredient(id);
  });
  // An empty list shows just the add button, hence the `null` for that state; other states without
  // rows go to `ListState`. The button itself is left out when the list's state is `offline`. The
  // search needs a connection besides an opening, so it vanishes when the connection goes.
  return (
    <View style={styles.page}>
      <SectionList
        ListEmptyComponent={
          list.state === 'empty' ? null : (
            <ListState empty={{ text: '' }} list={list} loading={<CategoryPlaceholders />} />
          )
        }
        ListHeaderComponent={
          list.state === 'offline' ? null : (
            <AddButton isConnected={isConnected} onPress={() => setSearch({})} />
          )
        }
        contentContainerStyle={styles.list}
        keyExtractor={({ id }) => String(id)}
        onScrollToIndexFailed={renderFurther}
        ref={ref}
        renderItem={({ item }) => <CategoryItem item={item} onDelete={remove} onToggle={toggle} />}
        renderSectionHeader={({ section }) => <CategoryTitle {...section} />}
        sections={sections}
        stickySectionHeadersEnabled={false}
      />
      {search && isConnected && (
        <IngredientSearch
          onAdded={(id) => {
            // The search may have been closed and opened again meanwhile.
            setSearch((open) => (open === search ? undefined : open));
            // This runs even if the search has been closed meanwhile. The row need not be in the
            // list yet, as scrolling waits until it is.
            showNew(id);
          }}
          onClose={() => setSearch(undefined)}
        />
      )}
    </View>
  );
}

/** Without this a category would move down with its rows when its first item is deleted. */
function useSteadyOrder(sections: IngredientCategorySection[]) {
  // Category ids in the order in which they were first seen. Ids are only appended: with [3, 5]
  // stored, sections arriving as [5, 9, 3] are shown as 3, 5, 9. A category that empties and
  // returns gets its old place back.
  const [order, setOrder] = useState<number[]>([]);
  const added = sections.flatMap(({ id }) => (order.includes(id) ? [] : id));
  // Setting state during render makes React run the component again before anything is shown, so
  // the unknown ids, which would sort first with an index of -1, are never seen there. The
  // condition ends the repetition, because the next pass finds all ids known.
  if (added.length > 0) setOrder([...order, ...added]);
  // The copy matters, since `sort` would otherwise reorder the caller's array.
  return [...sections].sort((a, b) => order.indexOf(a.id) - order.indexOf(b.id));
}

const LAYOUT_TIME = 100; // ms until a new row has been laid out

/** Scrolls to a newly added item. */
function useScrollToNew(sections: readonly IngredientCategorySection[]) {
  const ref = useRef<SectionList<Grocery, IngredientCategorySection>>(null);
  const [added, setAdded] = useState<number>();
  const isIn = ({ data }: IngredientCategorySection) => data.some(({ id }) => id === added);
  const isThere = sections.some(isIn);
  // An effect event reads the current sections without making them a dependency. As a dependency
  // they would scroll the user back to the added row after each change of the list.
  const show = useEffectEvent(() => {
    const sectionIndex = sections.findIndex(isIn);
    const itemIndex = sections[sectionIndex]?.data.findIndex(({ id }) => id === added) ?? 0;
    // In `scrollToLocation` index 0 of a section is its header, so the first row needs 1.
    // `viewPosition: 0.5` puts the row in the middle of the list.
    ref.current?.scrollToLocation({ sectionIndex, itemIndex: itemIndex + 1, viewPosition: 0.5 });
  });
  // Only the change of this number counts: it makes the effect run again for the same item.
  const [attempt, setAttempt] = useState(1);
  // Runs when another item is added, when the added item appears in the sections, and after a
  // failed attempt. The cleanup drops a waiting scroll if the item disappears or the page is left.
  useEffect(() => {
    if (!isThere) return undefined;
    const timer = setTimeout(() => show(), LAYOUT_TIME);
    return () => clearTimeout(timer);
  }, [added, isThere, attempt]);

  /** Rows further down have no position until the list has scrolled near them. */
  const renderFurther = ({ averageItemLength: height, index }: Missed) => {
    // The position is an estimate: an average height of 50 and index 30 give 1500. It need only be
    // close enough for the list to render the rows there. The jump is not animated, and raising
    // `attempt` then starts the 100 ms wait for the exact scroll.
    ref.current?.getScrollResponder()?.scrollTo({ y: height * index, animated: false });
    setAttempt(attempt + 1);
  };
  return { ref, showNew: setAdded, renderFurther };
}

/**
 * Derived from the list's own prop, so it follows React Native's definition. `NonNullable` is
 * needed because the prop is optional.
 */
type Missed = Parameters<
  NonNullable<ComponentProps<typeof SectionList>['onScrollToIndexFailed']>
>[0];

/**
 * Looks like a search field but is a button that opens the real one. Without a connection it is
 * disabled and says so with its icon and text.
 */
function AddButton({ isConnected, onPress }: { isConnected: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Touchable disabled={!isConnected} onPress={onPress} style={styles.add}>
      <Icon
        color={colors.gray_11}
        name={isConnected ? 'search' : 'cloud-off'}
        set="material"
        size={20}
      />
      <Text numberOfLines={1} style={styles.addText}>
        {isConnected ? 'Add Ingredients to your List' : t('general:GENERAL_OFFLINE')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingBottom: 32 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 48,
    marginTop: 16,
    marginHorizontal: styling.margin,
    paddingHorizontal: 14,
    borderRadius: radii.card,
    backgroundColor: colors.white_6,
  },
  addText: { ...textStyles.reading, flex: 1, color: colors.gray_2 },
});
