/** Initial values of the inputs. */
import { rootS3Bucket } from '@/config/addresses';
import type { Recipe } from '@/models/records';
import { ingredientsOf } from '@/utils/recipeIngredients';

/**
 * Plain constants in one language: unlike the texts of the stories, they do not follow the app's
 * language or the route's switches.
 */
export const dish = 'Nasi Goreng';
export const person = 'Ana';
export const filler = 'Ready in twenty minutes.';
/**
 * The path is joined without a slash, so the bucket address has to end in one. This differs from
 * the stories, which add the slash themselves.
 */
export const picture = `${rootS3Bucket}recipe/nasi-goreng.jpg`;
export const banner = `${rootS3Bucket}banners/how-shopping-works.jpg`;
export const avatar = `${rootS3Bucket}uploads/avatar-ana.png`;

/** The recipe with another picture, and with these ingredients, separated by commas. */
export const changed = (
  recipe: Recipe,
  { image, ingredients }: { image: string; ingredients?: string }
): Recipe => ({
  ...recipe,
  images: JSON.stringify([image]),
  video_thumbnail: null,
  ...(ingredients !== undefined && {
    ingredients: ingredientsOf(recipe)
      .slice(0, 1)
      .flatMap((first) => ingredients.split(', ').map((name, id) => ({ ...first, id, name }))),
  }),
});
