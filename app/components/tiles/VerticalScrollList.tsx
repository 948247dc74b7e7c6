import { ActivityIndicator, FlatList, StyleSheet, type FlatListProps } from 'react-native';

import { useRecipeLikeQuery } from '@/hooks/api/recipes';
import type { Recipe } from '@/models/records';
import { openRecipe } from '@/routing/openRecipe';
import { colors } from '@/theme';
import { getRecipeThumbnail } from '@/utils/recipePictures';

import { RECIPE_CARD_HEIGHT, RecipeCard, type RecipeCardProps } from './RecipeCard';

interface VerticalScrollListProps extends Pick<
  FlatListProps<Recipe>,
  'contentContainerStyle' | 'onEndReached' | 'onMomentumScrollEnd' | 'onRefresh' | 'onScroll'
> {
  recipes: readonly Recipe[];
  isLoading?: boolean; // the next page
  recipeCardProps?: Pick<RecipeCardProps, 'showLike' | 'showTotalTime'>;
  pageName?: string; // for analytics, like the next
  pageSection?: string;
}

const GAP = 15;
const ROW_HEIGHT = GAP + RECIPE_CARD_HEIGHT;

/** Recipes in two columns. A tap opens one, the heart likes it. */
export function VerticalScrollList({
  recipes,
  isLoading = false,
  recipeCardProps,
  pageName,
  pageSection,
  contentContainerStyle,
  ...listProps
}: VerticalScrollListProps) {
  return (
    <FlatList
      {...listProps}
      ListFooterComponent={
        isLoading ? (
          <ActivityIndicator color={colors.red_1} size="large" style={styles.spinner} />
        ) : null
      }
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={recipes}
      getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
      initialNumToRender={4}
      keyExtractor={({ id }) => String(id)}
      numColumns={2}
      onEndReachedThreshold={2}
      refreshing={false}
      renderItem={({ item }) => (
        <Tile
          {...recipeCardProps}
          onPress={(id) => openRecipe(id, pageName, pageSection)}
          recipe={item}
        />
      )}
      scrollEventThrottle={16}
    />
  );
}

interface TileProps extends Pick<RecipeCardProps, 'onPress' | 'showLike' | 'showTotalTime'> {
  recipe: Recipe;
}

function Tile({ recipe, ...props }: TileProps) {
  const { onLikeRecipe, isLoading } = useRecipeLikeQuery();
  return (
    <RecipeCard
      id={recipe.id}
      image={getRecipeThumbnail(recipe)}
      isLiking={isLoading}
      liked={Boolean(recipe.is_liked)}
      likes={recipe.likes + recipe.saved}
      name={recipe.recipename}
      onLike={(id, type) => void onLikeRecipe({ id, type })}
      showLike
      showPlayIcon={Boolean(recipe.video)}
      showTotalTime
      totalTime={recipe.total_time}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: GAP },
  row: { justifyContent: 'space-between', marginTop: GAP, paddingHorizontal: GAP },
  spinner: { marginTop: GAP },
});
