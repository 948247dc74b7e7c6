/*
 * Lays out the recipe as one scrolling page between a floating header and a footer. The page owns
 * the saving and sharing state, so header and footer work through the same callbacks. Scrolling
 * feeds the header's animation and also closes open reactions through the event bus. The media and
 * the head are rendered at once and the remaining parts in a second pass, each inside its own
 * error boundary.
 */
import { Children, useDeferredValue, useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { RecipeIngredients } from '@/components/recipe/RecipeIngredients';
import { RecipeTags } from '@/components/recipe/RecipeTags';
import { Steps } from '@/components/recipe/Steps';
import { useRecipeShare } from '@/components/share/useRecipeShare';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { useRecipeSaveQuery } from '@/hooks/api/recipes';
import { useRecipeShopQuery } from '@/hooks/api/recipeShopping';
import type { Recipe } from '@/models/records';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { eventBus, HIDE_REACTIONS } from '@/services/eventBus';
import { colors } from '@/theme';
import { ingredientsOf } from '@/utils/recipeIngredients';
import { configureRecipeInstructions } from '@/utils/recipeInstructions';
import { getRecipeImage } from '@/utils/recipePictures';

import { Comments } from './Comments';
import { Footer } from './Footer';
import { RecipeHeader } from './RecipeHeader';
import { RecipeMedia } from './RecipeMedia';
import { RecipeOverview } from './RecipeOverview';
import { RecipeRecommendation } from './RecipeRecommendation';
import { Reviews } from './Reviews';
import { ShopIngredients } from './ShopIngredients';
import { StoryPrompt } from './StoryPrompt';
import { useRecipePageAnimation } from './useRecipePageAnimation';

interface RecipePageProps {
  recipe: Recipe;
  onNavigateComments: () => void;
  onPublish: () => void; // a cooking story about the recipe
}

/**
 * Defined outside the component, so the scroll view gets the same function on each render.
 */
const hideReactions = () => eventBus.emit(HIDE_REACTIONS);

/** A whole recipe on one long page. */
export function RecipePage({ recipe, onNavigateComments, onPublish }: RecipePageProps) {
  // The default covers a recipe whose reviews are undefined, so the length check below can't
  // throw.
  const { id, reviews = [] } = recipe;
  const { renderShareOverlay, onToggleShare } = useRecipeShare(recipe);
  // One hook serves both save buttons, so isSaving shows in the header and the footer alike,
  // whichever was pressed.
  const { onSave, isLoading: isSaving } = useRecipeSaveQuery({
    pageName: 'Recipe',
    pageSection: 'Recipe',
  });
  const save = () => void onSave(recipe);
  // The handler writes the scroll offset into an animated value from which headerStyle is derived.
  // Both must come from the same call, or the header wouldn't follow this scroll view.
  const { scrollHandler, headerStyle } = useRecipePageAnimation();
  // Depends on the id alone, so a re-render after saving or liking doesn't count as another view.
  useEffect(() => {
    mixpanel.track('recipe_page_view', { id });
  }, [id]);
  // Renders what fills the screen first, and the rest right after it.
  const showsAll = useDeferredValue(true, false);
  // The header precedes the scroll view but stays above it through its absolute position and
  // zIndex. The share overlay comes last, after the footer.
  return (
    <View style={styles.page}>
      <RecipeHeader
        isSaving={isSaving}
        onSave={save}
        onShare={() => {
          onToggleShare();
          mixpanel.track('recipe_share_press', { id });
        }}
        recipe={recipe}
        style={headerStyle}
      />
      <Animated.ScrollView
        contentContainerStyle={styles.content}
        onScroll={scrollHandler}
        onScrollBeginDrag={hideReactions}
        onTouchMove={hideReactions} // browsers don't report the start of a drag
        scrollEventThrottle={16}
        testID="recipe_page">
        <RecipeMedia
          photos={getRecipeImage(recipe)}
          video={recipe.video}
          videoThumbnail={recipe.video_thumbnail}
        />
        <ErrorBoundary record={recipe}>
          <RecipeOverview recipe={recipe} />
        </ErrorBoundary>
        {showsAll && (
          <Parts recipe={recipe}>
            <Ingredients recipe={recipe} />
            <Steps
              steps={configureRecipeInstructions(recipe.instructions, recipe.instructions_headers)}
            />
            <Comments recipe={recipe} onNavigateComments={onNavigateComments} />
            <StoryPrompt onPublish={onPublish} />
            {reviews.length > 0 && <Reviews reviews={reviews} />}
            <RecipeRecommendation />
            <RecipeTags recipe={recipe} />
          </Parts>
        )}
      </Animated.ScrollView>
      <Footer isSaving={isSaving} onPressSave={save} onPublishNotes={onPublish} recipe={recipe} />
      {renderShareOverlay()}
    </View>
  );
}

/** A part that can't be rendered is left out, and the others stay. */
const Parts = ({ recipe, children }: { recipe: Recipe; children: ReactNode }) =>
  Children.map(children, (part) => <ErrorBoundary record={recipe}>{part}</ErrorBoundary>);

/** The ingredients for as many as the reader cooks for, and the way to have them on the shopping list. */
function Ingredients({ recipe }: { recipe: Recipe }) {
  const { id, grocery_url, vendor } = recipe;
  const ingredients = ingredientsOf(recipe);
  // Text such as "4" becomes 4. A missing value or one that isn't a number ends up as 0.
  const originalServings = Number(recipe.servings) || 0;
  // Stays undefined until the reader adjusts the servings, so until then the number follows the
  // recipe, even if its data is refreshed.
  const [chosen, setChosen] = useState<number>();
  const servings = chosen ?? originalServings;
  // Gets the chosen servings along with the original ones, so the hook knows both when the
  // ingredients go on the shopping list.
  const { onListAdd, isLoading } = useRecipeShopQuery({
    id,
    ingredients,
    originalServings,
    servings,
    isShoppable: Boolean(grocery_url),
  });
  return (
    <>
      <RecipeIngredients
        adjustServing={(isLess) => {
          logAnalytics('vm_ingredients_adjust_serving');
          // Never goes below 1: from 4, one less gives 3, but from 1 it stays at 1. An unknown 0
          // becomes 1 in either direction.
          setChosen(Math.max(1, servings + (isLess ? -1 : 1)));
        }}
        ingredients={ingredients}
        originalServings={originalServings}
        servings={servings}
      />
      {grocery_url && vendor && (
        <ShopIngredients
          isAddingList={isLoading}
          onListAdd={() => void onListAdd()}
          vendor={vendor}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 40 },
});
