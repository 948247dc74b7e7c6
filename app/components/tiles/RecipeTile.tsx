/*
 * Translates a recipe record into the plain props of `RecipeCard` and connects its heart to the
 * like query.
 */
import { useRecipeLikeQuery } from '@/hooks/api/recipes';
import type { Recipe } from '@/models/records';
import { getRecipeThumbnail } from '@/utils/recipePictures';

import { RecipeCard, type RecipeCardProps } from './RecipeCard';

interface RecipeTileProps extends Pick<
  RecipeCardProps,
  'onPress' | 'rank' | 'showLike' | 'showShopBanner' | 'showTotalTime' | 'width'
> {
  recipe: Recipe;
}

/** A recipe's card with a heart that works. */
export function RecipeTile({ recipe, showShopBanner = false, ...props }: RecipeTileProps) {
  // The like sends the current state along with the id.
  const { onLikeRecipe } = useRecipeLikeQuery();
  // The caller's props come last and so replace the ones set here, such as `showLike`.
  // `showShopBanner` is taken out beforehand, because it also needs a grocery address. Likes and
  // saves are added up: 12 and 3 show as 15.
  return (
    <RecipeCard
      bannerColor={recipe.vendor?.button_color ?? null}
      id={recipe.id}
      image={getRecipeThumbnail(recipe)}
      liked={Boolean(recipe.is_liked)}
      likes={recipe.likes + recipe.saved}
      name={recipe.recipename}
      onLike={() => void onLikeRecipe({ id: recipe.id, liked: recipe.is_liked })}
      showLike
      showPlayIcon={Boolean(recipe.video)}
      showShopBanner={showShopBanner && Boolean(recipe.grocery_url)}
      showTotalTime
      totalTime={recipe.total_time}
      {...props}
    />
  );
}
