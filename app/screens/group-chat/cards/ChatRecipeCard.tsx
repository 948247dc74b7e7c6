/*
 * Shows a shared recipe with its picture, name, times and description and a button that opens it.
 * ContentCard takes the query result and draws these parts once the recipe has loaded. A recipe
 * entered in a challenge also gets a chip on its picture.
 */
import { RecipeTimeRow } from '@/components/recipe/RecipeTimeRow';
import { useRecipeDataQuery } from '@/hooks/api/recipes';
import { useTranslation } from '@/i18n';
import { push } from '@/routing/navigate';
import { getDeeplinkParamsRecipe } from '@/routing/shareLinks';
import { getRecipeThumbnail } from '@/utils/recipePictures';

import { ContentCard, type CardProps } from './ContentCard';
import { CardButton, CardPicture, CardText, CardTitle, ChallengeChip } from './parts';

export function ChatRecipeCard({ id, onLink }: CardProps) {
  const { t } = useTranslation();
  // The link receives the same thumbnail that the card shows. The square shape is given twice, to
  // the frame and to the picture, and the two must stay equal.
  return (
    <ContentCard
      {...useRecipeDataQuery({ id })}
      lines={2}
      linkTo={(recipe) => getDeeplinkParamsRecipe(recipe, getRecipeThumbnail(recipe))}
      onLink={onLink}
      shape={1}>
      {(recipe) => (
        <>
          <CardPicture path={getRecipeThumbnail(recipe)} shape={1}>
            {recipe.challenge && <ChallengeChip hashtag={recipe.challenge.hashtag} />}
          </CardPicture>
          <CardTitle>{recipe.recipename}</CardTitle>
          <RecipeTimeRow isSmall recipe={recipe} />
          <CardText>{recipe.description}</CardText>
          <CardButton
            onPress={() => push('Recipe', { recipeId: id })}
            title={t('recipe:SAVE_RECIPE')}
          />
        </>
      )}
    </ContentCard>
  );
}
