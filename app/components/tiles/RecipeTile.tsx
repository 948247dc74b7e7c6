import { useRecipeLikeQuery } from '@/hooks/api/recipeActions';
import type { Recipe } from '@/models/records';
import { getRecipeThumbnail } from '@/utils/recipePictures';

import { RecipeCard, type RecipeCardProps } from './RecipeCard';

interface RecipeTileProps extends Pick<
  RecipeCardProps,
  'onPress' | 'showLike' | 'showTotalTime' | 'width'
> {
  recipe: Recipe;
}

/** A recipe's card with a heart that works. */
export function RecipeTile({ recipe, ...props }: RecipeTileProps) {
  const { onLikeRecipe } = useRecipeLikeQuery();
  return (
    <RecipeCard
      id={recipe.id}
      image={getRecipeThumbnail(recipe)}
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
