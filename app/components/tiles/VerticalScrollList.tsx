import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { PagedList } from '@/components/states/PagedList';
import { TilePlaceholders } from '@/components/states/Placeholders';
import type { Recipe } from '@/models/records';
import { openRecipe } from '@/routing/openRecipe';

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
  | 'testID'
> {
  recipeCardProps?: Pick<RecipeCardProps, 'showLike' | 'showShopBanner' | 'showTotalTime'>;
  pageName?: string; // for analytics, like the next
  pageSection?: string;
}

const GAP = 15;
const ROW_HEIGHT = GAP + RECIPE_CARD_HEIGHT;

/** Recipes in two columns. A tap opens one, the heart likes it. */
export function VerticalScrollList({
  recipeCardProps,
  pageName,
  pageSection,
  contentContainerStyle,
  ...listProps
}: VerticalScrollListProps) {
  return (
    <PagedList
      {...listProps}
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
      initialNumToRender={4}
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

const styles = StyleSheet.create({
  content: { paddingBottom: GAP },
  row: { justifyContent: 'space-between', marginTop: GAP, paddingHorizontal: GAP },
});
