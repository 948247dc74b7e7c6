/*
 * Builds the card of a recipe from the shared parts: header, media, details and the row of
 * actions. The recipe comes in as a prop and is only read here; likes and saves go to their query
 * hooks, whose loading flags come back to the buttons. The options in the corner and the buttons
 * at the foot share the same `save` and `share`, so both behave alike. Products of the ingredients
 * get a bag over the media, which opens their list.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { Media } from '@/components/media/Media';
import { ProductListIcon } from '@/components/products/ProductListIcon';
import { ProductListOverlay } from '@/components/products/ProductListOverlay';
import { RecipeActionSheet } from '@/components/recipe/RecipeActionSheet';
import { RecipeTimeRow } from '@/components/recipe/RecipeTimeRow';
import { CollapsibleText } from '@/components/text/CollapsibleText';
import { useRecipeLikeQuery, useRecipeSaveQuery } from '@/hooks/api/recipes';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { Recipe, RecipeIngredient } from '@/models/records';
import { onPressPublisher } from '@/routing/openPublisher';
import { openRecipe } from '@/routing/openRecipe';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors, styling, textStyles } from '@/theme';
import { getRecipeImage, getRecipePublisherImage } from '@/utils/recipePictures';

import { useRecipeShare } from '../share/useRecipeShare';
import { AfterFirstRender } from './FirstRender';
import { PostActions } from './PostActions';
import { PostHeader } from './PostHeader';

interface RecipeDetailsCardProps {
  recipe: Recipe;
  onComment: () => void;
  onRecipePress?: () => void; // opens it by itself without
  /**
   * Stands for both the page and the section when saving, and is given twice to `openRecipe` as
   * well.
   */
  pageName: string; // for analytics
}

/** A shared recipe at full width, in the feed and above its comments. */
export function RecipeDetailsCard({
  recipe,
  onComment,
  onRecipePress = () => openRecipe(recipe.id, pageName, pageName),
  pageName,
}: RecipeDetailsCardProps) {
  const { t } = useTranslation();
  const { id, publisher, description } = recipe;
  const { onLikeRecipe, isLoading: isLiking } = useRecipeLikeQuery();
  const { onSave, isLoading: isSaving } = useRecipeSaveQuery({ pageName, pageSection: pageName });
  // The overlay has to be rendered at the end of the card, or `onToggleShare` would have nothing
  // to show.
  const { renderShareOverlay, onToggleShare } = useRecipeShare(recipe);
  const share = () => {
    onToggleShare();
    mixpanel.track('feed_recipe_share_press', { id });
  };
  // One function and one `isSaving` serve both the sheet and the foot, so a save started in one
  // shows as running in the other.
  const save = () => void onSave(recipe);
  // Joins the products of all ingredients into one list and keeps those with both a name and a
  // link. Two ingredients with 2 and 1 products, one of them without a link, give a list of 2. A
  // recipe without ingredients gives an empty list, and then there is no bag.
  const products = (recipe.ingredients ?? [])
    .flatMap((ingredient) => ingredient.products)
    .filter(({ name, link }) => name && link);
  // The media and the bag share a View of their own, because the bag is placed from that View's
  // top and right. The media stay outside `AfterFirstRender`, which holds back the details so that
  // pictures come first; the header does not wait either.
  return (
    <View>
      <PostHeader
        author={
          publisher && {
            name: publisher.name,
            picture: getRecipePublisherImage(recipe),
            // Built only if there is a publisher. Otherwise `author` is empty, and the header
            // shows neither a name nor a link.
            onPress: () => onPressPublisher({ publisher, recipeId: id }),
          }
        }
        challenge={recipe.challenge}
        corner={
          <RecipeActionSheet isSaving={isSaving} onSave={save} onShare={share} recipe={recipe} />
        }
        date={recipe.created_at}>
        {` ${t('feed:FEED_SHARED_NEW_RECIPE')}`}
      </PostHeader>
      <View>
        <Media
          id={id}
          isRecipe
          photos={getRecipeImage(recipe)}
          video={recipe.video}
          videoThumbnail={recipe.video_thumbnail}
        />
        {products.length > 0 && <Products products={products} recipeId={id} />}
      </View>
      <AfterFirstRender>
        <View style={styles.body}>
          <Text numberOfLines={1} style={textStyles.title}>
            {recipe.recipename}
          </Text>
          <RecipeTimeRow recipe={recipe} />
          {description ? <CollapsibleText message={description} /> : null}
          <Button
            onPress={onRecipePress}
            style={styles.open}
            titleStyle={styles.openTitle}
            title={t('general:GENERAL_GO_TO_RECIPE')}
          />
          <PostActions
            comments={recipe.comments_length ?? 0}
            id={id}
            isLiking={isLiking}
            isRecipe
            liked={recipe.is_liked}
            likes={recipe.likes}
            onComment={onComment}
            onLike={(tap) => void onLikeRecipe(tap)}
            onShare={share}
            reactions={recipe.recipe_likes ?? []}
            save={{
              isSaved: recipe.is_favorite,
              isSaving,
              onSave: save,
            }}
          />
        </View>
      </AfterFirstRender>
      {renderShareOverlay()}
    </View>
  );
}

interface ProductsProps {
  /**
   * Already filtered by the card, so each has a name and a link, and there is at least one.
   */
  products: RecipeIngredient['products'];
  /**
   * Used only for the analytics of a product that is viewed.
   */
  recipeId: number;
}

/** The bag on the pictures, and the list that it opens. */
function Products({ products, recipeId }: ProductsProps) {
  // The open state lives here and not in the card, so opening the list does not render the whole
  // card again.
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  // The number on the bag and the list come from the same `products`, so they agree.
  return (
    <>
      <ProductListIcon
        containerStyle={styles.bag}
        length={products.length}
        onPress={onToggleVisibility}
      />
      <ProductListOverlay
        isVisible={isVisible}
        onClose={() => onToggleVisibility(false)}
        onRequestView={({ name, link }) =>
          logAnalytics('vm_recipe_product_click', { recipeId, name, link })
        }
        value={products}
      />
    </>
  );
}

/**
 * `bag` leaves the flow of the layout and lies over the media, 40 from their top and 10 from their
 * right.
 */
const styles = StyleSheet.create({
  bag: { position: 'absolute', top: 40, right: 10 },
  body: { gap: styling.gap, paddingHorizontal: styling.margin, paddingTop: 15 },
  open: { minHeight: 44, backgroundColor: colors.green_4 },
  openTitle: { color: colors.black_1 },
});
