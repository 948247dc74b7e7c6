/** Comments on recipes, posts and replays of livestreams. */
import { deleteLiveChatMessage, reportMessage } from '@/api/livestreams';
import {
  createReviewComment,
  deleteReviewComment,
  editReviewComment,
  getOneReview,
  getReviewComments,
  reportReviewComment,
} from '@/api/posts';
import {
  createRecipeComment,
  deleteRecipeComment,
  editRecipeComment,
  getOneRecipe,
  getRecipeComments,
  reportRecipeComment,
} from '@/api/recipes';
import { COMMENT_TYPE, type CommentType } from '@/config/constants';
import { type TextKey, useTranslation } from '@/i18n';
import type { Comment } from '@/models/records';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { retryUntilAnswered } from '@/services/retryUntilAnswered';
import { retryUntilGone } from '@/services/retryUntilGone';

import { useUserAction } from '../useUserAction';
import {
  addComment,
  changeComment,
  knownComments,
  removeComment,
  type Commented,
} from './cache/commentCache';
import type { Page } from './cache/page';
import { pageOf, usePagedList } from './cache/pagedList';
import { queryKeys } from './cache/queryKeys';
import { ownProfile } from './ownProfile';
import { createOnce } from './publishing/createOnce';

/** Oldest first. */
const useComments = (
  name: string,
  id: number,
  fetchPage: (page: number) => Promise<Page<Comment>>
) => usePagedList({ queryKey: [name, id], fetchPage, order: (a, b) => a.id - b.id });

export const useRecipeCommentsQuery = (recipeId: number) =>
  useComments(queryKeys.recipeComments, recipeId, async (page) =>
    pageOf(await getRecipeComments({ recipe_id: recipeId, page, paginate: true }))
  );

export const useReviewCommentsQuery = (postId: number) =>
  useComments(queryKeys.reviewComments, postId, async (page) =>
    pageOf(await getReviewComments({ review_id: postId, page, paginate: true }))
  );

/** A comment and the recipe, post or livestream that it is about. */
export interface CommentRef {
  id: number;
  dataId: number;
}

type Request = (id: number) => Promise<unknown>;

/** Not optimistic: the comment goes once the server has agreed. */
function useTakeOut(about: Commented, request: Request, failure: TextKey) {
  const { t } = useTranslation();
  return useUserAction({
    act: async ({ id, dataId }: CommentRef) => {
      await retryUntilGone(() => request(id));
      removeComment(about, dataId, id);
    },
    failure: t(failure),
  });
}

function useReport(about: Commented, request: Request) {
  const { action, isLoading } = useTakeOut(about, request, 'toast:TOAST_FAILED_REPORT_COMMENT');
  return { onReport: action, isLoading };
}

function useDelete(about: Commented, request: Request) {
  const { action, isLoading } = useTakeOut(about, request, 'toast:TOAST_FAILED_DELETE_COMMENT');
  return { onDelete: action, isLoading };
}

export const useRecipeCommentReportQuery = () => useReport('recipe', reportRecipeComment);
export const useReviewCommentReportQuery = () => useReport('review', reportReviewComment);
export const useLivestreamCommentReport = () => useReport('live_streaming', reportMessage);

export const useRecipeCommentDeleteQuery = () => useDelete('recipe', deleteRecipeComment);
export const useReviewCommentDeleteQuery = () => useDelete('review', deleteReviewComment);
export const useLivestreamCommentDelete = () => useDelete('live_streaming', deleteLiveChatMessage);

interface Submission {
  type: CommentType;
  id: number; // of the recipe or post
  comment: string;
  commentId: number | null; // of the comment that is being changed
}

const submissions = {
  [COMMENT_TYPE.RECIPE]: {
    create: (recipe_id: number, comment: string) => createRecipeComment({ recipe_id, comment }),
    read: async (recipeId: number) => (await getOneRecipe(recipeId)).data.recipe_comments ?? [],
    edit: editRecipeComment,
    name: 'recipe',
    event: 'recipe_comment_post',
  },
  [COMMENT_TYPE.REVIEW]: {
    create: (review_id: number, comment: string) => createReviewComment({ review_id, comment }),
    read: async (postId: number) => (await getOneReview(postId)).data.review_comments ?? [],
    edit: editReviewComment,
    name: 'review',
    event: 'cooking_story_comment_post',
  },
} as const;

/** The server also announces a new comment, to its writer too. It is added once. */
export async function submitComment({ type, id, comment, commentId }: Submission) {
  const { create, read, edit, name, event } = submissions[type];
  if (commentId === null) {
    const data = await createOnce({
      list: `comments on ${name} ${id}`,
      key: comment,
      send: () => create(id, comment),
      read: () => read(id),
      known: knownComments(name, id),
      isIt: (made) => made.comment === comment && made.user?.id === ownProfile().id,
    });
    addComment(name, id, data);
    logAnalytics(`vm_comment_submit_${name}`, { id: data.id });
  } else {
    const { data } = await retryUntilAnswered(() => edit(commentId, { comment }));
    logAnalytics(`vm_comment_edit_${name}`, { id: commentId });
    changeComment(name, id, { ...data, id: commentId, comment }); // the reply may be empty
  }
  mixpanel.track(event, { id });
}
