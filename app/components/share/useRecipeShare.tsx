/*
 * Translates a recipe into what useShareSheet needs: link data, a chat message, a picture and a
 * text.
 */
import { fill, useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { getDeeplinkParamsRecipe } from '@/routing/shareLinks';
import { getRecipeThumbnail } from '@/utils/recipePictures';

import { useShareSheet } from './useShareSheet';

/** The share sheet of a recipe. */
export function useRecipeShare(recipe: Recipe) {
  const { t } = useTranslation();
  const { id, recipename: name } = recipe;
  const image = getRecipeThumbnail(recipe);
  // The quotes are added only around an existing name: Soto becomes 'Soto' in quotes, while a
  // missing name stays empty instead of reading 'undefined'.
  return useShareSheet({
    id,
    link: getDeeplinkParamsRecipe(recipe, image),
    chat: { contents: [{ type: 'recipe', meta: { id: String(id), caption: name } }] },
    imageUri: image,
    message: fill(t('share:SHARE_RECIPE_OTHER'), { title: name && `'${name}'` }),
    type: 'recipe',
  });
}
