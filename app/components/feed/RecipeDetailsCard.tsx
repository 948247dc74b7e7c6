import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { Media } from '@/components/media/Media';
import { RecipeActionSheet } from '@/components/recipe/RecipeActionSheet';
import { RecipeTimeRow } from '@/components/recipe/RecipeTimeRow';
import { CollapsibleText } from '@/components/text/CollapsibleText';
import { useRecipeLikeQuery, useRecipeSaveQuery } from '@/hooks/api/recipes';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { onPressPublisher } from '@/routing/openPublisher';
import { openRecipe } from '@/routing/openRecipe';
import { mixpanel } from '@/services/analytics';
import { colors, fonts, styling } from '@/theme';
import { getRecipeImage, getRecipePublisherImage } from '@/utils/recipePictures';

import { useRecipeShare } from '../share/useRecipeShare';
import { FeedTimeRow } from './FeedTimeRow';
import { PostActions } from './PostActions';

interface RecipeDetailsCardProps {
  recipe: Recipe;
  onComment: () => void;
  pageName: string; // for analytics
}

/** A shared recipe at full width, in the feed and above its comments. */
export function RecipeDetailsCard({ recipe, onComment, pageName }: RecipeDetailsCardProps) {
  const { t } = useTranslation();
  const { id, publisher, description } = recipe;
  const { onLikeRecipe, isLoading: isLiking } = useRecipeLikeQuery();
  const { onSave, isLoading: isSaving } = useRecipeSaveQuery({ pageName, pageSection: pageName });
  const { renderShareOverlay, onToggleShare } = useRecipeShare(recipe);
  const share = () => {
    onToggleShare();
    mixpanel.track('feed_recipe_share_press', { id });
  };
  const openPublisher = () => onPressPublisher({ publisher, recipeId: id });
  return (
    <View>
      <View style={styles.header}>
        <Touchable aria-hidden onPress={openPublisher} tabIndex={-1}>
          <Avatar source={getRecipePublisherImage(recipe)} />
        </Touchable>
        <View style={styles.who}>
          {publisher && (
            <Text numberOfLines={1} style={styles.line}>
              <Text onPress={openPublisher} role="link" style={styles.name}>
                {publisher.name}
              </Text>{' '}
              {t('feed:FEED_SHARED_NEW_RECIPE')}
            </Text>
          )}
          <FeedTimeRow challenge={recipe.challenge} date={recipe.created_at} />
        </View>
        <RecipeActionSheet
          isSaving={isSaving}
          onSave={(recipeId) => void onSave(recipeId)}
          onShare={share}
          recipe={recipe}
        />
      </View>
      <Media
        id={id}
        isRecipe
        photos={getRecipeImage(recipe)}
        video={recipe.video}
        videoThumbnail={recipe.video_thumbnail}
      />
      <View style={styles.body}>
        <Text numberOfLines={1} style={styles.title}>
          {recipe.recipename}
        </Text>
        <RecipeTimeRow
          cookingTime={recipe.cookingtime}
          difficulty={recipe.level_of_difficulty || recipe.difficulty_level}
          prepTime={recipe.preptime}
          totalTime={recipe.total_time}
        />
        {description ? <CollapsibleText message={description} /> : null}
        <Button
          onPress={() => openRecipe(id, pageName, pageName)}
          style={styles.open}
          title={t('general:GENERAL_GO_TO_RECIPE')}
        />
        <PostActions
          comments={recipe.comments_length}
          id={id}
          isLiking={isLiking}
          isSaving={isSaving}
          liked={recipe.is_liked}
          likes={recipe.likes}
          onComment={onComment}
          onLike={(reaction) => void onLikeRecipe(reaction)}
          onSave={(recipeId) => void onSave(recipeId)}
          onShare={share}
          reactions={recipe.recipe_likes}
          saved={recipe.is_favorite}
        />
      </View>
      {renderShareOverlay()}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: styling.globalSpacing,
    paddingVertical: 12,
  },
  who: { flex: 1, gap: 3 },
  line: { fontSize: 15, lineHeight: 20 },
  name: { fontFamily: fonts.lato.bold },
  body: { gap: 12, paddingHorizontal: styling.globalSpacing, paddingTop: 15 },
  title: { fontFamily: fonts.lato.bold, fontSize: 20, lineHeight: 26 },
  open: { minHeight: 44, backgroundColor: colors.green_4 },
});
