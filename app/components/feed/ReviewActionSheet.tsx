/*
 * Gathers the options for a post and gives them to `RecordActionSheet` in two lists, one for the
 * author and one for others. Deleting and reporting run through their own queries here, while
 * sharing, liking and viewing the recipe are left to the card.
 */
import { RecordActionSheet } from '@/components/overlay/RecordActionSheet';
import type { Like } from '@/hooks/api/cache/marks';
import { useReviewDeleteQuery, useReviewReportQuery } from '@/hooks/api/posts';
import { useTranslation } from '@/i18n';
import type { Post } from '@/models/records';
import { editPost } from '@/routing/openPost';

interface ReviewActionSheetProps {
  post: Post;
  onShare: () => void;
  onLike: (tap: Like) => void;
  /**
   * Offered only if the post has a `recipe_id`.
   */
  onViewRecipe: () => void;
  onGone?: (() => void) | undefined; // deleted, or reported and out of this user's sight
}

/**
 * The reaction type that the like option sends.
 */
const HELPFUL = 2;

/** The options of a cooking story, a question or a tip. */
export function ReviewActionSheet({
  post,
  onShare,
  onLike,
  onViewRecipe,
  onGone,
}: ReviewActionSheetProps) {
  const { t } = useTranslation();
  const { id, user } = post;
  const { onReport, isLoading: isReporting } = useReviewReportQuery();
  const { onDelete, isLoading: isDeleting } = useReviewDeleteQuery();
  // Calls `onGone` only if the deletion or report returned true, and hands the result on, because
  // the sheet awaits it as well.
  const leaveWhen = (isGone: boolean) => {
    if (isGone) onGone?.();
    return isGone;
  };

  const like = {
    label: t('general:GENERAL_LIKE'),
    onPress: () => onLike({ id, liked: post.liked, type: HELPFUL }),
  };
  const edit = { label: t('general:GENERAL_EDIT'), onPress: () => editPost(post) };
  const viewAndShare = [
    { label: t('general:GENERAL_SHARE'), onPress: onShare },
    ...(post.recipe_id
      ? [{ label: t('general:GENERAL_VIEW_ORIGINAL_RECIPE'), onPress: onViewRecipe }]
      : []),
  ];
  // The author differs from others by the edit option alone. The id comes from the post itself, so
  // it is there even when `user` is missing.
  return (
    <RecordActionSheet
      author={{ id: post.user_id, name: user?.name }}
      forAuthor={[...viewAndShare, edit, like]}
      forOthers={[...viewAndShare, like]}
      isLoading={isReporting || isDeleting}
      onDelete={async () => leaveWhen(await onDelete(id))}
      onReport={async (comment) => leaveWhen(await onReport({ id, comment }))}
      testID="post_options_btn"
    />
  );
}
