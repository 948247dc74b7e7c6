/*
 * Draws one entry of the feed. A row is tested for a review, then a recipe, then a livestream, and
 * the component for the first match supplies a card, the comments and the delete and report
 * callbacks from its own hooks. These meet in one shared layout, which shows the card first and
 * then, inside AfterFirstRender, at most two comments and the button for writing one. The carousel
 * above a row depends only on the row's number, not on what the row holds.
 */
import { useEffect, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Comment } from '@/components/comments/Comment';
import { AfterFirstRender } from '@/components/feed/FirstRender';
import { RecipeDetailsCard } from '@/components/feed/RecipeDetailsCard';
import { ReviewDetailsCard } from '@/components/feed/ReviewDetailsCard';
import { LivestreamDetailsCard } from '@/components/livestreams/LivestreamDetailsCard';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import {
  type CommentRef,
  useLivestreamCommentDelete,
  useLivestreamCommentReport,
  useRecipeCommentDeleteQuery,
  useRecipeCommentReportQuery,
  useReviewCommentDeleteQuery,
  useReviewCommentReportQuery,
} from '@/hooks/api/comments';
import type {
  Comment as CommentRecord,
  FeedRow as Row,
  Livestream,
  Post,
  Recipe,
} from '@/models/records';
import { rowStyle } from '@/platform/longList';
import { push } from '@/routing/navigate';
import { openPost } from '@/routing/openPost';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors, styling } from '@/theme';
import { kindOf, type PostKind } from '@/utils/postKind';

import { CommentInputButton } from './CommentInputButton';
import { StoriesBanner } from './StoriesBanner';

interface FeedRowProps {
  row: Row;
  rowNumber: number; // from 1
}

/**
 * A post, recipe or replay in the feed, with its first comments. Before some rows there is a
 * carousel.
 */
export function FeedRow({ row, rowNumber }: FeedRowProps) {
  // Called as a plain function, because an element would be truthy even if it drew nothing. A row
  // with none of the three records gives a falsy value here, and then neither the border nor a
  // carousel is drawn.
  const published = publishedIn(row);
  return (
    published && (
      <View style={[styles.row, rowStyle]} testID="feed_row">
        <ErrorBoundary record={row}>
          <StoriesBanner index={rowNumber} />
        </ErrorBoundary>
        {published}
      </View>
    )
  );
}

/**
 * The first field that is set wins, so a row with both a review and a recipe shows the review. No
 * hook is called here, which makes the early returns possible: each kind of row runs only the
 * hooks of its own component.
 */
function publishedIn({ review, recipe, live_streaming }: Row) {
  if (review) return <PostRow post={review} />;
  if (recipe) return <RecipeRow recipe={recipe} />;
  return live_streaming && <FeedLivestream livestream={live_streaming} />;
}

function PostRow({ post }: { post: Post }) {
  const { onDelete } = useReviewCommentDeleteQuery();
  const { onReport } = useReviewCommentReportQuery();
  const open = () => openPost(post);
  return (
    <Conversation
      about={post}
      card={<ReviewDetailsCard onComment={open} onPress={open} post={post} />}
      comments={post.review_comments}
      onDelete={onDelete}
      onOpen={open}
      onReport={onReport}
      section={sections[kindOf(post)]}
    />
  );
}

/** For analytics. */
const sections: Record<PostKind, string> = {
  cookingStory: 'Review Card',
  question: 'Question Card',
  recommendation: 'Recommendation Card',
};

/**
 * A recipe has two destinations: its comments page for anything about comments, and the recipe
 * itself for a press on the recipe. The two pages take the id under different names, `id` and
 * `recipeId`.
 */
function RecipeRow({ recipe }: { recipe: Recipe }) {
  const { onDelete } = useRecipeCommentDeleteQuery();
  const { onReport } = useRecipeCommentReportQuery();
  const { id } = recipe;
  const open = () => push('Recipe Comments', { id });
  const openRecipe = () => {
    mixpanel.track('go_to_recipe_press', { id });
    push('Recipe', { recipeId: id });
  };
  return (
    <Conversation
      about={recipe}
      card={
        <RecipeDetailsCard
          onComment={open}
          onRecipePress={openRecipe}
          pageName="Feed Stories"
          recipe={recipe}
        />
      }
      comments={recipe.recipe_comments}
      onDelete={onDelete}
      onOpen={open}
      onReport={onReport}
      section="Recipe Card"
    />
  );
}

/** Comments on a replay are written on its own page. */
function FeedLivestream({ livestream }: { livestream: Livestream }) {
  const { id, recorded_file, comments } = livestream;
  const { onDelete } = useLivestreamCommentDelete();
  const { onReport } = useLivestreamCommentReport();
  // Runs when the row is mounted and again only if the id changes, so drawing the same replay
  // again, for example with a new comment, doesn't count as another view.
  useEffect(() => {
    logAnalytics('vm_feed_livestream_view', { id });
    mixpanel.track('livestream_replay_view', { id });
  }, [id]);
  const open = () => push('Livestream Replay', { id });
  // A press on the card is logged even if there is no recording, but the page then stays closed.
  // The comments and their button use `open` directly, without this check.
  const openTitle = () => {
    logAnalytics('vm_feed_livestream_clicked', { id });
    if (recorded_file) open();
  };
  // A livestream's comments keep their text in `message`, while the shared layout reads `comment`.
  // So { id: 5, message: 'Yum' } becomes { id: 5, comment: 'Yum' }, and the other fields pass
  // through unchanged. A missing list stays undefined.
  return (
    <Conversation
      about={livestream}
      card={<LivestreamDetailsCard onComment={open} onPress={openTitle} stream={livestream} />}
      comments={comments?.map(({ message, ...said }) => ({ ...said, comment: message }))}
      onDelete={onDelete}
      onOpen={open}
      onReport={onReport}
      section="Livestream Card"
    />
  );
}

interface ConversationProps {
  /**
   * Its id reaches every comment as `dataId`, to tell which post, recipe or livestream the comment
   * belongs to.
   */
  about: { id: number };
  card: ReactElement;
  /**
   * Just the fields that all three sources can deliver. Undefined becomes an empty list through
   * the default below, which would not catch null.
   */
  comments: Pick<CommentRecord, 'id' | 'comment' | 'user'>[] | undefined;
  onDelete: (comment: CommentRef) => unknown;
  onReport: (comment: CommentRef) => unknown;
  onOpen: () => void;
  section: string;
}

/**
 * Each comment has its own error boundary, so one that fails to draw leaves the card and the other
 * comment in place. With no comments the input button still shows.
 */
function Conversation({
  about,
  card,
  comments = [],
  onDelete,
  onReport,
  onOpen,
  section,
}: ConversationProps) {
  return (
    <View>
      {card}
      <AfterFirstRender>
        {comments.slice(0, 2).map((comment) => (
          <ErrorBoundary key={comment.id} record={comment}>
            <Comment
              comment={comment}
              dataId={about.id}
              display
              onDelete={onDelete}
              onPress={onOpen}
              onReport={onReport}
              pageName="Feed"
              pageSection={section}
              style={styles.comment}
            />
          </ErrorBoundary>
        ))}
        <CommentInputButton onPress={onOpen} />
      </AfterFirstRender>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 15, borderBottomColor: colors.white_6, backgroundColor: colors.white },
  comment: { marginHorizontal: styling.margin },
});
