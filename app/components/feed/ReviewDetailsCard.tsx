/*
 * Builds the card of a post, whose kind decides the headline, the share text and where its
 * challenge and media come from. Two special cases change the layout: a story with a stock welcome
 * picture shows that small in the corner, and one in the welcome challenge gets a greeting in
 * place of the usual actions. Likes, saves and shares go through hooks, and the post itself is
 * only read. `Headline` writes the words after the author's name.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Media, useHasHeight } from '@/components/media/Media';
import { postReactions } from '@/components/reactions/reactionKinds';
import { useReviewShare } from '@/components/share/useReviewShare';
import { AfterLayout } from '@/components/states/AfterLayout';
import { CollapsibleText } from '@/components/text/CollapsibleText';
import { welcomeImageTemplates } from '@/config/addresses';
import type { Like } from '@/hooks/api/cache/marks';
import { useReviewLikeQuery, useReviewSaveQuery } from '@/hooks/api/posts';
import { fill, type TextKey, useTranslation } from '@/i18n';
import type { Post } from '@/models/records';
import { push } from '@/routing/navigate';
import { openProfile } from '@/routing/openProfile';
import { mixpanel } from '@/services/analytics';
import { colors, styling, textStyles } from '@/theme';
import { kindOf, type PostKind } from '@/utils/postKind';
import { photosOf } from '@/utils/postPhotos';

import { AfterFirstRender } from './FirstRender';
import { PostActions } from './PostActions';
import { PostCounts } from './PostCounts';
import { PostHeader, PostTitle } from './PostHeader';
import { ReviewActionSheet } from './ReviewActionSheet';
import { WelcomeActions } from './WelcomeActions';

interface ReviewDetailsCardProps {
  post: Post;
  onComment: () => void;
  /**
   * Falls back to `onComment`, so the greeting button works without it.
   */
  onWelcome?: () => void; // for the greeting button of a user's first post
  onPress?: () => void; // on the title; not set on the post's own page
  onGone?: () => void; // deleted, or reported and out of this user's sight
  showFull?: boolean; // on its own page a welcome post has its picture at full size
}

/**
 * The Record type demands a text for each kind, so adding a kind without one fails to compile.
 */
const shareTexts: Record<PostKind, TextKey> = {
  cookingStory: 'share:SHARE_STORY',
  question: 'share:SHARE_QUESTION',
  recommendation: 'share:SHARE_RECOMMENDATION',
};

/** A cooking story, a question or a tip at full width, in the feed and above its comments. */
export function ReviewDetailsCard({
  post,
  onComment,
  onWelcome = onComment,
  onPress,
  onGone,
  showFull = false,
}: ReviewDetailsCardProps) {
  const { id, user, likes, liked, recipe_id, video, video_thumbnail } = post;
  const { onLike, isLoading: isLiking } = useReviewLikeQuery();
  const { onSave, isLoading: isSaving } = useReviewSaveQuery();
  const kind = kindOf(post);
  const { renderShareOverlay, onToggleShare } = useReviewShare(post, shareTexts[kind]);
  const photos = photosOf(post);
  // With `showFull` the body waits until the photos have a height; otherwise it counts as laid out
  // at once. The hook has to stand left of `||`: on the right it would be skipped whenever
  // `showFull` is false, and React needs the same hooks on every render.
  const isLaidOut = useHasHeight(photos) || !showFull;
  // Only a cooking story shows a challenge, and only its first. For other kinds, or an empty list,
  // this is undefined.
  const [challenge] = kind === 'cookingStory' ? (post.challenges ?? []) : [];
  // Set when the first photo of a story is one of the stock pictures and the card is not on its
  // own page. It then takes the corner from the options sheet, and the large media are left out.
  // The test of `photos[0]` also covers a post without photos.
  const welcomePicture =
    kind === 'cookingStory' && !showFull && photos[0] && welcomeImageTemplates.includes(photos[0])
      ? photos[0]
      : undefined;
  // Without photos, a story needs a `video` to count as having media, and the other kinds a
  // `video_thumbnail`.
  const hasMedia = photos.length > 0 || Boolean(kind === 'cookingStory' ? video : video_thumbnail);
  const reactions = post.review_likes ?? [];
  const comments = post.comments_length ?? 0;

  const like = (tap: Like) => void onLike(tap);
  // Serves the sheet and the foot alike, so both are tracked.
  const share = () => {
    onToggleShare();
    mixpanel.track('cooking_story_share_press', { id });
  };
  // Without a recipe nothing is tracked or opened. The check also narrows the id for the calls
  // below.
  const viewRecipe = () => {
    if (!recipe_id) return;
    mixpanel.track('go_to_recipe_press', { id: recipe_id });
    push('Recipe', { recipeId: recipe_id });
  };
  // The post's text is drawn with the body, while the counts and buttons wait for
  // `AfterFirstRender`. Outside a `FirstRender` they appear at once, since its context defaults to
  // true. In the welcome challenge the counts are rendered directly, because `PostActions`, which
  // otherwise brings them, is replaced by `WelcomeActions`; the count of comments still runs
  // `onComment`, and the greeting runs `onWelcome`.
  return (
    <View>
      <PostHeader
        author={
          user && { name: user.name, picture: user.avatar, onPress: () => openProfile(user.id) }
        }
        challenge={challenge}
        corner={
          welcomePicture ? (
            <Picture source={welcomePicture} style={styles.welcome} />
          ) : (
            <ReviewActionSheet
              onGone={onGone}
              onLike={like}
              onShare={share}
              onViewRecipe={viewRecipe}
              post={post}
            />
          )
        }
        date={post.created_at}>
        <Headline kind={kind} onPress={onPress} onViewRecipe={viewRecipe} post={post} />
      </PostHeader>
      {hasMedia && !welcomePicture && (
        <Media
          id={id}
          isRecipe={false}
          photos={photos}
          video={video}
          videoThumbnail={video_thumbnail}
        />
      )}
      <AfterLayout isLaidOut={isLaidOut} style={styles.body}>
        {post.comment ? <CollapsibleText {...textStyles.reading} message={post.comment} /> : null}
        <AfterFirstRender>
          {challenge?.hashtag === '#WelcomeDish' ? (
            <>
              <PostCounts
                comments={comments}
                kinds={postReactions}
                likes={likes}
                onComment={onComment}
                reactions={reactions}
              />
              <WelcomeActions
                id={id}
                isLiking={isLiking}
                liked={liked}
                onLike={like}
                onWelcome={onWelcome}
              />
            </>
          ) : (
            <PostActions
              comments={comments}
              id={id}
              isLiking={isLiking}
              liked={liked}
              likes={likes}
              onComment={onComment}
              onLike={like}
              onShare={share}
              reactions={reactions}
              save={{ isSaved: post.is_saved, isSaving, onSave: () => void onSave(post) }}
            />
          )}
        </AfterFirstRender>
      </AfterLayout>
      {renderShareOverlay()}
    </View>
  );
}

interface HeadlineProps {
  post: Post;
  kind: PostKind;
  /**
   * Opens the post from its title; a recipe's name uses `onViewRecipe` instead.
   */
  onPress: (() => void) | undefined;
  onViewRecipe: () => void;
}

/** What the author did, after the name: "made Budi's *Rendang* recipe", "asked a question *…*". */
function Headline({
  post: { title, recipe },
  kind,
  onPress,
  onViewRecipe,
}: HeadlineProps): ReactElement | null {
  const { t } = useTranslation();
  // Null for a missing or empty title, so the phrases below can stand without one.
  const titled = title ? <PostTitle onPress={onPress}>{title}</PostTitle> : null;
  // Each kind has its case and there is no default, so with strict checks a new kind makes the
  // compiler ask for its headline.
  switch (kind) {
    case 'question':
      return (
        <>
          {` ${t('feed:FEED_ASKED_QUESTION')} `}
          {titled}
          {'\u00a0' /* keeps it beside the last word */}
          <Icon
            set="material"
            name="help-outline"
            color={colors.red_1}
            size={18}
            style={styles.sign}
          />
        </>
      );
    case 'recommendation':
      return (
        <>
          {` ${t('feed:FEED_SHARED')} `}
          {titled}
        </>
      );
    case 'cookingStory': {
      // A story without a recipe names its own title. If that is missing too, the result is null
      // and the header shows just the author.
      if (!recipe) {
        return (
          titled && (
            <>
              {` ${t('feed:FEED_MADE_PLAIN')} `}
              {titled}
            </>
          )
        );
      }
      // An empty name stands in for a missing publisher, so the sentence can still be filled.
      const publisher = recipe.publisher?.name ?? '';
      // The sentence is split into two translations because the recipe's name between them is an
      // element of its own, to be pressed. The post's title is not shown in this case.
      return (
        <>
          {` ${fill(t('feed:FEED_REVIEW_MADE_RECIPE_1'), { publisher })} `}
          <PostTitle onPress={onViewRecipe}>{recipe.recipename}</PostTitle>
          {` ${t('feed:FEED_REVIEW_MADE_RECIPE_2')}`}
        </>
      );
    }
  }
}

/**
 * `welcome` sets the size of the stock picture in the header's corner. `body` has the same side
 * margin as the header, so the text lines up with the avatar.
 */
const styles = StyleSheet.create({
  sign: { verticalAlign: 'top' }, // or it would make its line higher than the others
  welcome: { width: 60, height: 60, marginRight: 10 },
  body: { gap: styling.gap, paddingHorizontal: styling.margin, paddingTop: 15 },
});
