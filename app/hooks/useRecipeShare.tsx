/*
 * Gives a component a press handler and a function that renders the sheet. The handler gets the
 * link, stores it and then toggles the visibility; the sheet is rendered only once there is a
 * link, and later presses reuse it.
 */
import { useState } from 'react';

import { ShareOverlay } from '@/components/share/ShareOverlay';
import { fill, useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { showFailure } from '@/services/failures';
import { generateBranchUrl, getDeeplinkParamsRecipe } from '@/services/shareLinks';
import { getRecipeThumbnail } from '@/utils/recipePictures';

import { useOneAtATime } from './useOneAtATime';
import { useVisibilityToggle } from './useVisibilityToggle';

/** The share sheet of a recipe. Its link is made with the first press: most recipes are never shared. */
export function useRecipeShare(recipe: Recipe) {
  const { t } = useTranslation();
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  const { run } = useOneAtATime();
  const [link, setLink] = useState<{ id: number; url: string }>();
  // After a change of recipe the stored id doesn't match, so the next press makes a new link.
  const url = link?.id === recipe.id ? link.url : undefined;
  const { id, recipename: name } = recipe;
  const image = getRecipeThumbnail(recipe);

  // Presses while a link is being made are dropped, or a second one would toggle the sheet shut.
  const onToggleShare = () =>
    void run(async () => {
      const shared = url ?? (await generateBranchUrl(getDeeplinkParamsRecipe(recipe, image)));
      // Nothing is stored and the sheet stays closed, so the next press tries again.
      if (!shared) return showFailure();
      setLink({ id, url: shared });
      onToggleVisibility();
    });

  const renderShareOverlay = () =>
    url && (
      <ShareOverlay
        chat={{ contents: [{ type: 'recipe', meta: { id: String(id), caption: name } }] }}
        imageUri={image}
        isVisible={isVisible}
        message={fill(t('share:SHARE_RECIPE_OTHER'), { title: name && `'${name}'` })}
        onClose={onToggleVisibility}
        type="recipe"
        url={url}
      />
    );

  return { renderShareOverlay, onToggleShare };
}
