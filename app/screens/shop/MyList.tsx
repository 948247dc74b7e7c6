/*
 * Shows the user's recipes in sections, with a different row for those that can be shopped and
 * those that cannot. An empty list is replaced by a page of its own, while loading and failure
 * appear inside the list. Pressing the grocery action of a row goes to `useShopRecipes`, whose
 * remaining values drive the web view at the end of the page. The list is fetched again when the
 * screen regains focus.
 */
import { SectionList, StyleSheet, View } from 'react-native';

import { Banners } from '@/components/banners/Banners';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { ListState } from '@/components/states/ListState';
import { OnlinePage } from '@/components/states/OnlinePage';
import { BannerLocation } from '@/hooks/api/banners';
import { useMyListActionQuery } from '@/hooks/api/groceryList';
import { useRemoval } from '@/hooks/useOneAtATime';
import { useRefocusEffect } from '@/hooks/useRefocusEffect';
import { go } from '@/routing/navigate';
import { colors } from '@/theme';

import { EmptyRecipes } from './EmptyRecipes';
import { NonShoppableRecipe, ShoppableRecipe } from './RecipeRows';
import { categorizeList, isShoppable } from './sections';
import { SectionPlaceholders, SectionTitle } from './SectionTitle';
import { ShoppableWebview } from './ShoppableWebview';
import { useShopRecipes } from './useShopRecipes';

/** The recipes that the user shops for, each below the grocer who sells its ingredients. */
export function MyList() {
  const { myList, onDeleteMyList, onBoughtMyList, ...list } = useMyListActionQuery();
  const remove = useRemoval(onDeleteMyList);
  useRefocusEffect(list.refetch);
  // The handler is for the rows; the rest is spread unread into `ShoppableWebview`, so the hook
  // and that component have to agree on the names.
  const { onPressGrocery, ...webview } = useShopRecipes();

  const isEmpty = list.state === 'empty';
  // Sections are passed only in the `filled` state. In the others the list has none, so
  // `ListEmptyComponent` shows even if `myList` still holds entries. The web view stands outside
  // `OnlinePage` and beside the list, so switching to the empty page does not unmount it.
  return (
    <View style={styles.page}>
      <OnlinePage>
        {isEmpty ? (
          <EmptyRecipes onPress={() => go('Shop Recipes')} />
        ) : (
          <SectionList
            ListEmptyComponent={
              <ListState empty={{ text: '' }} list={list} loading={<SectionPlaceholders />} />
            }
            ListHeaderComponent={<Banners location={BannerLocation.shop} />}
            contentContainerStyle={styles.list}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item: { id, recipe, status } }) => {
              // Both kinds of row delete by the id of the list entry, not of the recipe. The
              // boundary is set around each row, so a recipe that fails to render does not take
              // the others with it.
              const onDelete = () => remove(id);
              return (
                <ErrorBoundary record={recipe}>
                  {isShoppable(recipe) ? (
                    <ShoppableRecipe
                      isBought={status === 1}
                      onBought={() => void onBoughtMyList(id)}
                      onDelete={onDelete}
                      onPressGrocery={() => onPressGrocery(recipe)}
                      recipe={recipe}
                    />
                  ) : (
                    <NonShoppableRecipe onDelete={onDelete} recipe={recipe} />
                  )}
                </ErrorBoundary>
              );
            }}
            renderSectionHeader={({ section }) => <SectionTitle>{section.title}</SectionTitle>}
            sections={list.state === 'filled' ? categorizeList(myList) : []}
            stickySectionHeadersEnabled={false}
          />
        )}
      </OnlinePage>
      <ShoppableWebview {...webview} entries={myList} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingTop: 12, paddingBottom: 32 },
});
