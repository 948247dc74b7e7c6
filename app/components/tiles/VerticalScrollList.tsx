/*
 * Lays out a paged list of recipes as a grid of `RecipeTile`s. The paging itself stays with the
 * `list` that the caller hands in; only its `onEndReached` is wrapped, to announce the next page.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { PagedList } from '@/components/states/PagedList';
import { TilePlaceholders } from '@/components/states/Placeholders';
import type { Recipe } from '@/models/records';
import { openRecipe } from '@/routing/openRecipe';
import { styling } from '@/theme';

import { RECIPE_CARD_HEIGHT, type RecipeCardProps } from './RecipeCard';
import { RecipeTile } from './RecipeTile';

interface VerticalScrollListProps extends Pick<
  ComponentProps<typeof PagedList<Recipe>>,
  | 'ListHeaderComponent'
  | 'contentContainerStyle'
  | 'empty'
  | 'list'
  | 'onRefresh'
  | 'onScroll'
  | 'onScrollBeginDrag'
  | 'renderScrollComponent'
  | 'testID'
> {
  /**
   * Neither the width nor the details can be changed here, as the rows' computed height depends on
   * both.
   */
  recipeCardProps?: Pick<RecipeCardProps, 'showLike' | 'showShopBanner' | 'showTotalTime'>;
  pageName?: string; // for analytics, like the next two
  pageSection?: string;
  onLoadMore?: () => void; // called when the next page begins to load
}

const GAP = 15;
/**
 * One row with the gap above it. With cards of 205 a row takes 220, and the row with index 3
 * begins at 660. In a list of several columns `getItemLayout` counts rows, not recipes.
 */
const ROW_HEIGHT = GAP + RECIPE_CARD_HEIGHT;

/** Recipes in two columns. A tap opens one, the heart likes it. */
export function VerticalScrollList({
  recipeCardProps,
  pageName,
  pageSection,
  onLoadMore,
  list,
  contentContainerStyle,
  ...listProps
}: VerticalScrollListProps) {
  // The check comes before the call that loads, while the flags still describe the state before
  // it. Reaching the end again during a fetch, or after the last page, doesn't report anything.
  const onEndReached = () => {
    if (list.hasNextPage && !list.isFetchingNextPage) onLoadMore?.();
    return list.onEndReached();
  };
  return (
    <PagedList
      {...listProps}
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
      initialNumToRender={4}
      list={{ ...list, onEndReached }}
      loading={<TilePlaceholders />}
      numColumns={2}
      refreshing={false}
      renderItem={({ item }) => (
        <RecipeTile
          {...recipeCardProps}
          onPress={(id) => openRecipe(id, pageName, pageSection)}
          recipe={item}
        />
      )}
      scrollEventThrottle={16}
    />
  );
}

/**
 * `marginTop` must stay the gap that `ROW_HEIGHT` includes, or the computed offsets drift further
 * with each row.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: GAP },
  row: {
    justifyContent: 'space-between',
    marginTop: GAP,
    paddingHorizontal: styling.gridMargin,
  },
});
