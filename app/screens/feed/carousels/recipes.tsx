/*
 * Fills the feed's recipe carousels: curated recipes, new recipes and recipes added to one
 * category. Each loads its page through a hook of its own and leaves the layout to Carousel. The
 * first two lead to the recipes page with a filter set, the last to a page for its category. Only
 * the category carousel has a news line, so it alone waits for its data before it draws anything.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { CuratedRecipeCard } from '@/components/tiles/CuratedRecipeCard';
import { Byline, PictureTile, TileName } from '@/components/tiles/PictureTile';
import { logoUrl } from '@/config/addresses';
import {
  useCategoryCarousel,
  useCuratedCarousel,
  useNewRecipesCarousel,
} from '@/hooks/api/carousels';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { go, push } from '@/routing/navigate';
import { onPressPublisher } from '@/routing/openPublisher';
import { openRecipe } from '@/routing/openRecipe';
import { logAnalytics } from '@/services/analytics';
import { rowTileWidth } from '@/theme';
import { getRecipePublisherImage, getRecipeThumbnail } from '@/utils/recipePictures';
import { windowWidth } from '@/utils/windowSize';

import { Carousel } from './Carousel';

const NEW = 1; // filters of the recipes page
const CURATED = 2;

export function CuratedRecipes({ page }: { page: number }) {
  const { t } = useTranslation();
  // Until the hook has a result, `?.data` passes undefined on, and Carousel then hides itself
  // along with its title.
  return (
    <Carousel
      onScrollEnd={() => logAnalytics('vm_curated_recipes_curated_scroll')}
      onSeeAll={() => go('Feed Recipes', { filter: CURATED })}
      records={useCuratedCarousel(page)?.data}
      renderTile={(recipe) => (
        <CuratedRecipeCard
          brands={recipe.sellers ?? []}
          pageName="Feed"
          pageSection="Curated Recipes"
          recipe={recipe}
        />
      )}
      title={t('feed:FEED_CURATED_RECIPES')}
    />
  );
}

export function NewRecipeList({ page }: { page: number }) {
  const { t } = useTranslation();
  return (
    <Carousel
      onSeeAll={() => go('Feed Recipes', { filter: NEW })}
      records={useNewRecipesCarousel(page)?.data}
      renderTile={(recipe) => <NewRecipeCard recipe={recipe} />}
      title={t('feed:FEED_NEW_RECIPES')}
    />
  );
}

/**
 * Worked out once when the module loads. In a window 400 points wide, rowTileWidth gets 208.
 */
const newWidth = rowTileWidth(windowWidth * 0.52);
const addedWidth = rowTileWidth(180);

/**
 * Either of the two video fields is enough to mark the tile as having a video. The byline is a
 * press target of its own that leads to the publisher, while the rest of the tile opens the
 * recipe. The height follows the width, at 1.14 times its size.
 */
function NewRecipeCard({ recipe }: { recipe: Recipe }) {
  const { id, publisher } = recipe;
  return (
    <PictureTile
      hasVideo={Boolean(recipe.video || recipe.recipe_video_link)}
      height={newWidth * 1.14}
      onPress={() => openRecipe(id, 'Feed - Stories', 'New Recipe Horizontal List')}
      picture={getRecipeThumbnail(recipe)}
      width={newWidth}>
      <TileName>{recipe.recipename}</TileName>
      <Touchable
        onPress={() => onPressPublisher({ publisher, recipeId: id })}
        role="link"
        style={styles.publisher}>
        <Byline
          likes={recipe.likes}
          name={publisher?.name}
          picture={getRecipePublisherImage(recipe)}
        />
      </Touchable>
    </PictureTile>
  );
}

interface RecipeSubmissionListProps {
  page: number;
  type: 1 | 2; // of a meal, of an occasion
}

/** Recipes that were lately added to one category. */
export function RecipeSubmissionList({ page, type }: RecipeSubmissionListProps) {
  const { t } = useTranslation();
  const added = useCategoryCarousel(page, type);
  // Comes after the hooks and before the fields are taken apart, which would throw on undefined.
  if (!added) return null;
  const { category, category_id, created_at, data } = added;
  // Shared by the button in the header and the underlined category in the title, so both open the
  // same page. For type 1 and category 7 the filter is 'meals' with the value 7, for type 2 it is
  // 'occasions'.
  const seeAll = () =>
    push('RecipeSeeMore', {
      title: category,
      pageName: 'Feed',
      pageSection: 'Feed',
      pageImage: `${logoUrl}Vemora_logo2.png`,
      filterKey: type === 1 ? 'meals' : 'occasions',
      filterValue: category_id,
    });
  // The names follow the order of the recipes, so the line under the title names the publisher of
  // the first tile. The title is an element instead of a string, so that only the category in it
  // can be pressed.
  return (
    <Carousel
      news={{
        at: created_at,
        names: data.map(({ publisher }) => publisher?.name),
        count: t('recipe:RECIPE_CAROUSEL_ADDED'),
      }}
      onSeeAll={seeAll}
      records={data}
      renderTile={(recipe) => <RecipeSubmissionCard recipe={recipe} />}
      title={
        <>
          {t('recipe:RECIPE_ADDED_IN')}{' '}
          <Text onPress={seeAll} role="link" style={styles.category}>
            {category}
          </Text>
        </>
      }
    />
  );
}

/**
 * Unlike on the card for new recipes, the byline has no press handler of its own here, and the
 * size is fixed instead of following the window's width by a share.
 */
function RecipeSubmissionCard({ recipe }: { recipe: Recipe }) {
  return (
    <PictureTile
      height={200}
      onPress={() => openRecipe(recipe.id, 'Feed', 'Recipe Submission List')}
      picture={getRecipeThumbnail(recipe)}
      width={addedWidth}>
      <TileName>{recipe.recipename}</TileName>
      <Byline
        likes={recipe.likes}
        name={recipe.publisher?.name}
        picture={getRecipePublisherImage(recipe)}
      />
    </PictureTile>
  );
}

const styles = StyleSheet.create({
  publisher: { justifyContent: 'center' },
  category: { textDecorationLine: 'underline' },
});
