/*
 * Covers the screen with a recipe search and hands the tapped recipe to `onSelect`. Text and
 * filter live in one `search` state, a delayed copy of it feeds the query, and comparing the two
 * tells whether the results belong to what is on the screen. Recent searches stand in while there
 * is nothing to search for, and follow an empty result. Selecting doesn't close the screen; that
 * is up to the owner.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import type { CloseOverlay } from '@/components/overlay/FocusOverlay';
import { OverlayScreen } from '@/components/overlay/OverlayScreen';
import { Filter } from '@/components/search/Filter';
import { RecentSearch } from '@/components/search/RecentSearch';
import { SearchHeader } from '@/components/search/SearchHeader';
import { PagedList } from '@/components/states/PagedList';
import { useTaggableRecipes, type RecipeSearchFilter } from '@/hooks/api/search';
import { useDebouncedValue } from '@/hooks/useDebouncedValue';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { colors, radii, styling, textStyles } from '@/theme';
import { namedTransformation } from '@/utils/namedTransformation';
import { getRecipeThumbnail } from '@/utils/recipePictures';

const SEARCH_PAUSE = 1000; // ms without a keystroke

interface RecipeTaggingProps {
  isVisible: boolean;
  onSelect: (recipe: Recipe) => void;
  onClose: CloseOverlay;
}

/** The whole screen for finding the recipe that a story was cooked from. */
export function RecipeTagging({ isVisible, onSelect, onClose }: RecipeTaggingProps) {
  return (
    <OverlayScreen isVisible={isVisible} onClose={onClose}>
      <RecipeSearch onClose={onClose} onSelect={onSelect} />
    </OverlayScreen>
  );
}

function RecipeSearch({ onSelect, onClose }: Omit<RecipeTaggingProps, 'isVisible'>) {
  const { t } = useTranslation();
  const filterScreen = useVisibilityToggle();
  // One object for all three, replaced as a whole on each change. The list relies on that:
  // `debounced === search` holds only when the delayed copy has caught up with the latest change.
  const [search, setSearch] = useState<{
    query: string;
    filter: RecipeSearchFilter;
    isReady?: boolean; // chosen, not typed
  }>({ query: '', filter: {} });
  // Typing "pa" and then "pas" within a second asks only for "pas". A recent search sets `isReady`
  // and goes with a delay of 0.
  const debounced = useDebouncedValue(search, search.isReady ? 0 : SEARCH_PAUSE);
  // Falls back to an empty query and filter as long as there is no delayed value.
  const recipes = useTaggableRecipes(debounced?.query ?? '', debounced?.filter ?? {});
  // Keeps the filter that is set and changes only the words.
  const searchAgain = (query: string) => setSearch({ ...search, query, isReady: true });
  // Until the delayed copy catches up, the list is shown as loading with no rows; otherwise
  // recipes found for the former words would stand below the new ones. Without text, only a filter
  // with a `range` brings up the list; any other filter leaves the recent searches in place.
  return (
    <>
      <SearchHeader
        autoFocus
        filter={search.filter}
        onBack={() => onClose(false)}
        onChangeText={(query) => setSearch({ ...search, query, isReady: false })}
        onPressFilter={() => filterScreen.onToggleVisibility(true)}
        testID="recipe_search"
        text={search.query}
      />
      {search.query || search.filter.range ? (
        <PagedList
          {...(recipes.state === 'empty' && {
            ListFooterComponent: <RecentSearch onPress={searchAgain} />,
          })}
          empty={{ text: t('search:SEARCH_EMPTY'), showImage: false }}
          list={debounced === search ? recipes : { ...recipes, data: [], state: 'loading' }}
          renderItem={({ item }) => <Row onPress={() => onSelect(item)} recipe={item} />}
        />
      ) : (
        <RecentSearch onPress={searchAgain} />
      )}
      <Filter
        isVisible={filterScreen.isVisible}
        onApplyFilter={(filter) => {
          // Counts like typing, so the search with the new filter starts after the pause. This
          // also resets `isReady` after a recent search.
          setSearch({ ...search, filter, isReady: false });
          filterScreen.onToggleVisibility(false);
        }}
        onClose={filterScreen.onToggleVisibility}
      />
    </>
  );
}

function Row({ recipe, onPress }: { recipe: Recipe; onPress: () => void }) {
  const { uri } = namedTransformation(getRecipeThumbnail(recipe), 'n_image_list_thumbnail');
  return (
    <Touchable onPress={onPress} style={styles.row} testID="recipe_result">
      <Picture source={uri} style={styles.picture} />
      <Text numberOfLines={2} style={styles.name}>
        {recipe.recipename}
      </Text>
      <Icon set="material" name="chevron-right" color={colors.gray_11} />
    </Touchable>
  );
}

/**
 * `flex: 1` on the name takes the room between picture and arrow, so the arrow stays at the right
 * edge and long names wrap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  picture: { width: 50, height: 50, borderRadius: radii.card },
  name: { ...textStyles.reading, flex: 1 },
});
