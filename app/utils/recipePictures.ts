import { publishersUrl, recipeUrl, thumbnailPlaceholder } from '@/config/addresses';
import type { Recipe } from '@/models/records';

import { parseTexts } from './parseTexts';
import { inFolder } from './webAddress';

type Pictures = Pick<Recipe, 'is_uploaded' | 'image_name'> &
  Partial<Pick<Recipe, 'images' | 'video_thumbnail'>>;

/** Older recipes name files only, whatever the name looks like. */
const addressOf = (folder: string, name: string, { is_uploaded }: Pick<Recipe, 'is_uploaded'>) =>
  is_uploaded ? inFolder(folder, name) : folder + name;

/** The addresses of a recipe's pictures, without the cover of its video. */
export function getRecipeImage(recipe: Pictures): string[] {
  const names = parseTexts(recipe.images);
  if (names) return names.filter(Boolean).map((name) => inFolder(recipeUrl, name));
  return recipe.image_name ? [addressOf(recipeUrl, recipe.image_name, recipe)] : [];
}

/** The one picture that stands for a recipe in tiles, cards and shared links; there is always one. */
export const getRecipeThumbnail = (recipe: Pictures): string =>
  recipe.video_thumbnail || (getRecipeImage(recipe)[0] ?? thumbnailPlaceholder);

export function getRecipePublisherImage(
  recipe: Pick<Recipe, 'is_uploaded' | 'publisher'>
): string | null {
  const { publisher } = recipe;
  if (publisher?.user?.avatar) return publisher.user.avatar;
  return publisher?.image ? addressOf(publishersUrl, publisher.image, recipe) : null;
}
