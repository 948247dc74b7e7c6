/** The sections of the own profile. They use the same queries as the pages behind "See All". */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { useCreation } from '@/components/create/useCreation';
import { stateOf } from '@/components/livestreams/LivestreamBadge';
import { LivestreamCard } from '@/components/livestreams/LivestreamCard';
import { tileSize } from '@/components/livestreams/LivestreamTile';
import { PicturePlaceholders } from '@/components/states/Placeholders';
import { RecipeTile } from '@/components/tiles/RecipeTile';
import { ReviewCard } from '@/components/tiles/ReviewCard';
import {
  useProfileLastViewed,
  useProfileLikedRecipes,
  useProfileLivestreams,
  useProfileRecipes,
  useProfileSavedRecipes,
  useProfileSavedStories,
} from '@/hooks/api/profiles';
import { useRefocusEffect } from '@/hooks/useRefocusEffect';
import { useTranslation } from '@/i18n';
import type { Livestream, Recipe } from '@/models/records';
import { push } from '@/routing/navigate';
import { openLivestream } from '@/routing/openLivestream';
import { openRecipe } from '@/routing/openRecipe';
import { logAnalytics } from '@/services/analytics';
import { radii, rowTileWidth, styling } from '@/theme';

import { Strip } from './Strip';

/**
 * Passed down from ProfileListHeader, which gives 0 while the stored profile has no id.
 */
interface SectionProps {
  userId: number;
}

/**
 * Shared by the recipe tiles and the saved stories, so that their rows have tiles of one width.
 */
const { width } = styling.horizontalRecipeCard;

/** `section` is for analytics. */
const renderRecipe = (recipe: Recipe, section: string) => (
  <RecipeTile
    onPress={(id) => openRecipe(id, 'Profile', section)}
    recipe={recipe}
    showLike={false}
    showTotalTime={false}
    width={width}
  />
);

/**
 * No page lies behind this row, so it passes no onPressSeeAll.
 */
export function LastViewed({ userId }: SectionProps) {
  const { t } = useTranslation();
  const list = useProfileLastViewed(userId);
  // Opening a recipe can change this very list, so without a refetch on return the row could show
  // what was viewed before.
  useRefocusEffect(list.refetch); // from a recipe, mostly
  return (
    <Strip
      data={list.data}
      event="vm_profile_lastviewed_scroll"
      list={list}
      none={t('profile:PROFILE_NO_VIEWED_RECIPES')}
      renderTile={(recipe) => renderRecipe(recipe, 'Last Viewed')}
      title={t('profile:PROFILE_LAST_VIEWED')}
    />
  );
}

/**
 * Worked out once, when the module loads, and used for the cards as well as for their
 * placeholders.
 */
const streamWidth = rowTileWidth(tileSize.width);
/**
 * The placeholder has the size of the tile that replaces it, so the row keeps its height when the
 * streams arrive.
 */
const streamShape = { width: streamWidth, height: tileSize.height, borderRadius: radii.card };

/**
 * Unlike PublicLivestream, which filters out streams without a state, this row shows all that the
 * query has loaded. That is why the press goes through openOwnLivestream and not straight to
 * openLivestream.
 */
export function LivestreamReplay({ userId }: SectionProps) {
  const { t } = useTranslation();
  const list = useProfileLivestreams(userId);
  return (
    <Strip
      data={list.data}
      event="vm_profile_livestreams_scroll"
      list={list}
      loading={<PicturePlaceholders style={streamShape} />}
      none={t('livestream:NO_LIVE_STREAM')}
      onPressSeeAll={() => push('User Livestreams', { id: userId })}
      renderTile={(stream) => (
        <LivestreamCard onPress={openOwnLivestream} stream={stream} width={streamWidth} />
      )}
      title={t('livestream:LIVE_STREAM')}
    />
  );
}

/** One that is over and wasn't recorded has nothing left to open. */
function openOwnLivestream(stream: Livestream) {
  // For a stream without a state the press does nothing, though its card is still shown.
  if (stateOf(stream)) openLivestream(stream);
}

/**
 * Each entry holds its post under review. If the post has a video thumbnail, that is passed as the
 * card's image. If not, spreading the falsy value adds no prop, so the card gets no image key at
 * all instead of an undefined one.
 */
export function SavedStories({ userId }: SectionProps) {
  const { t } = useTranslation();
  const list = useProfileSavedStories(userId);
  return (
    <Strip
      data={list.data}
      event="vm_profile_saved_stories_scroll"
      list={list}
      none={t('profile:PROFILE_NO_SAVED_STORIES')}
      onPressSeeAll={() => push('Saved Stories')}
      renderTile={({ review }) => (
        <ReviewCard
          post={review}
          width={width}
          {...(review.video_thumbnail && { image: review.video_thumbnail })}
        />
      )}
      title={t('profile:PROFILE_SAVED_STORIES')}
    />
  );
}

/**
 * Has two uses: the most tiles that SavedRecipes shows, and the number of recipes from which
 * Recipes offers "See All". Changing it moves both.
 */
const SHOWN = 8;

/**
 * Of 20 loaded recipes the row shows the first 8, of 5 it shows all 5. The state still comes from
 * the whole query, so the cut can't make a filled list look empty.
 */
export function SavedRecipes({ userId }: SectionProps) {
  const { t } = useTranslation();
  const list = useProfileSavedRecipes(userId);
  return (
    <Strip
      data={list.data.slice(0, SHOWN)}
      event="vm_profile_saved_scroll"
      list={list}
      none={t('profile:PROFILE_NO_SAVED_RECIPES')}
      onPressSeeAll={() => push('Saved Recipes')}
      renderTile={(recipe) => renderRecipe(recipe, 'Saved Recipes')}
      title={t('profile:PROFILE_SAVED_RECIPES')}
    />
  );
}

/**
 * The section name 'Likes' is also what UserLikedRecipesContainer passes, and 'Saved Recipes' and
 * 'Recipes' have the same match. Change them in pairs, or the row and its page will report under
 * different names.
 */
export function Likes({ userId }: SectionProps) {
  const { t } = useTranslation();
  const list = useProfileLikedRecipes(userId);
  return (
    <Strip
      data={list.data}
      event="vm_profile_likes_scroll"
      list={list}
      none={t('profile:PROFILE_NO_LIKED_RECIPES')}
      onPressSeeAll={() => push('Liked Recipes')}
      renderTile={(recipe) => renderRecipe(recipe, 'Likes')}
      title={t('profile:PROFILE_LIKES')}
    />
  );
}

/** What the user has published. Who hasn't yet is asked to. */
export function Recipes({ userId }: SectionProps) {
  const { t } = useTranslation();
  // With 7 loaded recipes "See All" is left out, with 8 it is offered. The row passes no event, so
  // its drags aren't logged.
  const list = useProfileRecipes(userId);
  // Called only from the button, which appears for an empty list. While the list is loading or has
  // failed there is no button, since it isn't known then whether the user has published anything.
  const { onResume } = useCreation('recipe');
  return (
    <>
      <Strip
        data={list.data}
        list={list}
        none={t('profile:PROFILE_NO_RECIPES')}
        onPressSeeAll={list.data.length < SHOWN ? undefined : () => push('Published Recipes')}
        renderTile={(recipe) => renderRecipe(recipe, 'Recipes')}
        title={t('profile:PROFILE_RECIPES')}
      />
      {list.state === 'empty' && (
        <Button
          onPress={() => {
            // Logged before onResume runs, so the press is counted whatever comes of it.
            logAnalytics('vm_recipe_submission_press_profile');
            onResume();
          }}
          style={styles.submit}
          title={t('profile:PROFILE_SUBMIT_RECIPE')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  submit: { minHeight: 50, marginHorizontal: styling.margin, borderRadius: radii.card },
});
