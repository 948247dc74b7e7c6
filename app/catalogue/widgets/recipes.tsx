/*
 * Defines the catalogue entries for recipe cards in the feed, the shop and the search. Only the
 * plain card lives on its inputs alone; the others fetch a recipe by ID and show nothing until it
 * arrives. Edited fields are then laid over the fetched recipe, with `changed` handling the
 * picture and, where given, the ingredients. The order of the spreads matters throughout: what
 * comes later wins.
 */
import { RecipeDetailsCard } from '@/components/feed/RecipeDetailsCard';
import { RecipeCard } from '@/components/tiles/RecipeCard';
import { useRecipeDataQuery } from '@/hooks/api/recipes';
import type { Reaction, Vendor } from '@/models/records';
import { RecipeSearchCard } from '@/screens/search/RecipeSearchCard';
import { NonShoppableRecipe, ShoppableRecipe } from '@/screens/shop/RecipeRows';

import { CenterView } from '../CenterView';
import { boolean, color, number, object, text } from '../inputs';
import { withInputs } from '../withInputs';
import { avatar, changed, dish, filler, person, picture } from './samples';

/**
 * The shared ID starts at 1. The two shop entries define their own, which starts at 2.
 */
const id = number('ID', 1);
const image = text('Image URL', picture);
const name = text('Name', dish);
/**
 * `changed` splits this text at a comma followed by a space, so the initial value gives four
 * ingredients. Typing `rice,eggs` without the space would give a single one.
 */
const ingredients = text('Ingredients', 'rice, eggs, shallots, sweet soy sauce');

/**
 * Used in two ways: whole, as the initial value of the vendor input, and as the base of the vendor
 * on the search card, where only the colour is replaced.
 */
const grocer: Vendor = {
  id: 1,
  name: 'FairPrice',
  button_color: '#FA7268',
  logo: 'fairprice.png',
  button_logo: 'fairprice-white.png',
};

/**
 * The first entry passes its values on as they are, so its input names must equal the props of
 * `RecipeCard`. Renaming one here would cut its link to the card.
 */
export const recipes = {
  'Recipe Card': withInputs(
    {
      id,
      image,
      name,
      totalTime: number('Total Time', 100),
      bannerColor: color('Banner Color', '#FA7268'),
      showShopBanner: boolean('Show Shop Banner', false),
      showTotalTime: boolean('Show Total Time', true),
      showPlayIcon: boolean('Show Play Icon', true),
      showViews: boolean('Show Views', false),
      showLike: boolean('Show Like', true),
      isLiking: boolean('Show Like Loading', false),
      likes: number('Likes', 100),
      liked: boolean('Liked', true),
      views: number('Views', 1000),
    },
    ({ values, log }) => (
      <CenterView>
        <RecipeCard {...values} onLike={log('Pressed Like')} onPress={log('Pressed Recipe')} />
      </CenterView>
    )
  ),
  'Recipe Details Card': withInputs(
    {
      id,
      author: object('Author', { name: person, avatar }),
      recipe: object('Recipe', {
        recipename: dish,
        description: filler,
        images: JSON.stringify([picture]),
        video: null,
        preptime: 10,
        cookingtime: 10,
        total_time: 20,
        level_of_difficulty: 1 as const,
      }),
      liked: number('Liked', 2),
      likes: number('Likes', 20),
      comments: number('Comments', 20),
      isFavorite: boolean('Favorite', false),
    },
    function DetailsCard({ values, log }) {
      // Three layers build the recipe: the loaded record, then the edited `recipe` object, then
      // the single inputs. The author input is used twice, for the publisher's name and as the
      // publisher's user. A recipe without a publisher stays without one, so the author input then
      // has no effect. `images` is JSON text in the object input, as it replaces the loaded field
      // directly.
      const { data } = useRecipeDataQuery({ id: values.id });
      return (
        data && (
          <RecipeDetailsCard
            onComment={log('Pressed Comment')}
            onRecipePress={log('Pressed Recipe')}
            pageName="Catalogue"
            recipe={{
              ...data,
              ...values.recipe,
              publisher: data.publisher && {
                ...data.publisher,
                name: values.author.name,
                user: values.author,
              },
              is_liked: values.liked as Reaction,
              likes: values.likes,
              comments_length: values.comments,
              is_favorite: values.isFavorite,
            }}
          />
        )
      );
    }
  ),
  'Non-Shoppable Recipe Card': withInputs(
    { id: number('ID', 2), name, ingredients, image },
    function NonShoppable({ values, log }) {
      // `changed` reads only image and ingredients from the values, so the name is set separately,
      // under the record's own field name `recipename`.
      const { data } = useRecipeDataQuery({ id: values.id });
      return (
        data && (
          <NonShoppableRecipe
            onDelete={log('Pressed Delete')}
            recipe={{ ...changed(data, values), recipename: values.name }}
          />
        )
      );
    }
  ),
  'Shoppable Recipe Card': withInputs(
    {
      id: number('ID', 2),
      name,
      recipeDescription: text('Recipe Description', filler),
      recipeSlug: text('Recipe Slug', 'nasi-goreng'),
      ingredients,
      image,
      groceryUrl: text('Grocery URL', 'https://example.com/cart'),
      isBought: boolean('Bought', false),
      vendor: object('Vendor', grocer),
    },
    function Shoppable({ values, log }) {
      // Inputs and record use different names, so each one is assigned by hand after `changed`,
      // for instance `recipeSlug` to `url_slug`. The grocery address is used twice: in the recipe
      // and as the value recorded when the grocery button is pressed. `isBought` comes from its
      // input, so logging a purchase does not switch it.
      const { data } = useRecipeDataQuery({ id: values.id });
      return (
        data && (
          <ShoppableRecipe
            isBought={values.isBought}
            onBought={log('Pressed Bought')}
            onDelete={log('Pressed Delete')}
            onPressGrocery={() => log('Grocery Pressed')(values.groceryUrl)}
            recipe={{
              ...changed(data, values),
              recipename: values.name,
              description: values.recipeDescription,
              url_slug: values.recipeSlug,
              grocery_url: values.groceryUrl,
              vendor: values.vendor,
            }}
          />
        )
      );
    }
  ),
  'Recipe Search Card': withInputs(
    {
      id,
      name,
      image,
      publisherImage: text('Publisher Avatar', avatar),
      publisherName: text('Publisher Name', person),
      totalTime: number('Total Time', 100),
      groceryUrl: text('Grocery URL', ''),
      vendorColor: color('Vendor Color', '#FA7268'),
      likes: number('Likes', 100),
      isLiked: boolean('Liked', true),
    },
    function SearchCard({ values }) {
      // There is no ingredients input here, so `changed` replaces the picture and leaves the
      // loaded ingredients alone. An empty grocery address is turned into null, while the vendor
      // is set either way. The liked switch becomes a number: on gives 2, off gives 0. As on the
      // details card, publisher inputs count only if the loaded recipe has a publisher.
      const { data } = useRecipeDataQuery({ id: values.id });
      return (
        data && (
          <RecipeSearchCard
            recipe={{
              ...changed(data, values),
              recipename: values.name,
              publisher: data.publisher && {
                ...data.publisher,
                name: values.publisherName,
                user: { avatar: values.publisherImage },
              },
              total_time: values.totalTime,
              grocery_url: values.groceryUrl || null,
              vendor: { ...grocer, button_color: values.vendorColor },
              likes: values.likes,
              is_liked: values.isLiked ? 2 : 0,
            }}
          />
        )
      );
    }
  ),
};
