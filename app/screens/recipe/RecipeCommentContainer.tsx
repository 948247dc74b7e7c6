/*
 * Loads a recipe and its comments by the id in the route and puts both into the general comments
 * page. The recipe is needed for the card, so a loading page stands in until it is there.
 */
import { useRef } from 'react';

import type { CommentInputHandle } from '@/components/comments/CommentInput';
import { CommentsPage } from '@/components/comments/CommentsPage';
import { RecipeDetailsCard } from '@/components/feed/RecipeDetailsCard';
import { LoadingPage } from '@/components/states/LoadingPage';
import { COMMENT_TYPE } from '@/config/constants';
import {
  useRecipeCommentDeleteQuery,
  useRecipeCommentReportQuery,
  useRecipeCommentsQuery,
} from '@/hooks/api/comments';
import { useRecipeDataQuery } from '@/hooks/api/recipes';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';

/** A recipe's card with all comments on it. */
export function RecipeCommentContainer({ route }: ScreenProps<'Recipe Comments'>) {
  const { id } = route.params;
  const { t } = useTranslation();
  // Shared between the page, which receives the ref, and the card, whose comment button focuses
  // the input. Without a mounted input the press does nothing.
  const input = useRef<CommentInputHandle>(null);
  const { data: recipe, isMissing } = useRecipeDataQuery({ id });
  // Requested alongside the recipe instead of after it, so the comments needn't wait for the card.
  const comments = useRecipeCommentsQuery(id);
  const { onDelete } = useRecipeCommentDeleteQuery();
  const { onReport } = useRecipeCommentReportQuery();
  // Has to stay above the early return, since React needs the same hooks in each render.
  useLeaveWhenMissing(isMissing, t('toast:TOAST_FAILED_RECIPE_FETCH'));

  if (!recipe) return <LoadingPage />;
  return (
    <CommentsPage
      card={
        <RecipeDetailsCard
          onComment={() => input.current?.focus()}
          pageName="Recipe Comment"
          recipe={recipe}
        />
      }
      commentType={COMMENT_TYPE.RECIPE}
      comments={comments}
      id={id}
      input={input}
      onDelete={onDelete}
      onReport={onReport}
      pageName="Recipe Comment"
      title={t('recipe:RECIPE_COMMENTS_PAGE')}
    />
  );
}
