/*
 * Shows one post as the card on top of its comments page, for three routes that differ in title
 * and in what applies to stories alone. Data passed along with the route fills the card at once,
 * while the query looks the post up by its id; a missing post makes the screen leave. The card and
 * the comments page share the `input` ref, through which buttons on the card reach the comment
 * field.
 */
import { useEffect, useRef } from 'react';

import type { CommentInputHandle } from '@/components/comments/CommentInput';
import { CommentsPage } from '@/components/comments/CommentsPage';
import { ReviewDetailsCard } from '@/components/feed/ReviewDetailsCard';
import { LoadingPage } from '@/components/states/LoadingPage';
import { COMMENT_TYPE } from '@/config/constants';
import {
  useReviewCommentDeleteQuery,
  useReviewCommentReportQuery,
  useReviewCommentsQuery,
} from '@/hooks/api/comments';
import { useReviewDataQuery } from '@/hooks/api/posts';
import { useGoBack } from '@/hooks/useGoBack';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics } from '@/services/analytics';

/**
 * The keys are route names and also form the type of the screen's props, so a route added here
 * gets its title and is accepted by the container in one step.
 */
const titles = {
  'Cooking Story': 'recipe:RECIPE_COOKING_STORIES',
  Question: 'general:GENERAL_QUESTION',
  Recommendation: 'general:GENERAL_RECOMMENDATION',
} as const;

/** A cooking story, a question or a recommendation with all comments on it. */
export function PostContainer({ route }: ScreenProps<keyof typeof titles>) {
  const { name } = route;
  const { id, data } = route.params;
  const isStory = name === 'Cooking Story';
  const { t } = useTranslation();
  const goBack = useGoBack();
  const input = useRef<CommentInputHandle>(null);
  const { data: post, isMissing } = useReviewDataQuery({ id, initialData: data });
  const comments = useReviewCommentsQuery(id);
  const { onDelete } = useReviewCommentDeleteQuery();
  const { onReport } = useReviewCommentReportQuery();
  useLeaveWhenMissing(
    isMissing,
    isStory ? 'Failed to fetch cooking story.' : t('general:GENERAL_API_ERROR')
  );
  // Counts views of stories only, and again if the same screen gets another id.
  useEffect(() => {
    if (isStory) logAnalytics('vm_cooking_story_view', { id });
  }, [isStory, id]);

  // Has to stay below the hooks, which must run in the same order in every render. With data from
  // the route, the loading page is skipped.
  if (!post) return <LoadingPage />;
  const welcome = () => {
    const author = post.user?.name.replace(' ', '') ?? '';
    input.current?.onWelcomePress(`${t('cookingStory:TEMPLATE_WELCOME')} @${author}  `);
  };
  // Only a story passes `onGone`, which leaves the screen.
  return (
    <CommentsPage
      card={
        <ReviewDetailsCard
          onComment={() => input.current?.focus()}
          onWelcome={welcome}
          post={post}
          showFull
          {...(isStory && { onGone: goBack })}
        />
      }
      commentType={COMMENT_TYPE.REVIEW}
      comments={comments}
      id={id}
      input={input}
      onDelete={onDelete}
      onReport={onReport}
      opensAtCard
      pageName={name}
      title={t(titles[name])}
    />
  );
}
