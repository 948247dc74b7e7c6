/** Brands, their products, and the banners. */
import type { Banner, Product } from '../../app/models/records';
import { flag, number, page, type Calls, type World } from '../call';
import type { Kinds } from '../stored';
import { search } from './input';
import { isVegetarian } from './recipeLists';
import { showPage } from './views';

/**
 * Swaps `seller_id` for a short form of the seller and leaves `recipe_ids` out of the reply. The
 * second parameter is unused; it's there because `showPage` passes the caller to the function it
 * is given.
 */
function showProduct({ store }: World, _: unknown, stored: Kinds['product']): Product {
  const { seller_id, recipe_ids, ...fields } = stored;
  const { id, name, brand_portal_logo_image } = store.seller.need(seller_id);
  return { seller: { id, name, brand_portal_logo_image }, ...fields };
}

/**
 * `location` serves only to choose banners and isn't sent. The call below compares it with the
 * last part of the path, which arrives as `id`.
 */
function showBanner({ location, ...banner }: Kinds['banner']): Banner {
  return banner;
}

export const brands: Calls = {
  'GET seller/{id}': ({ id, world }) => world.store.seller.need(id),
  'GET seller/paginate': (ask) => {
    const { recipe, seller } = ask.world.store;
    if (!flag(ask.query, 'veg_only', false)) return page(ask, seller.all());
    // A brand qualifies as soon as one vegetarian recipe names it, even if its other recipes
    // aren't vegetarian. The set removes the repeats that come from several recipes naming the
    // same brand.
    const ids = new Set(recipe.filter(isVegetarian).flatMap(({ seller_ids }) => seller_ids));
    return page(
      ask,
      seller.filter(({ id }) => ids.has(id))
    );
  },
  'GET seller/recommended': (ask) => {
    const matches = search(ask);
    return page(
      ask,
      ask.world.store.seller.filter(({ name }) => matches(name))
    );
  },
  'GET product/{id}': ({ id, me, world }) => showProduct(world, me, world.store.product.need(id)),
  'GET product': (ask) => {
    const { id } = ask.world.store.seller.need(number(ask.query, 'seller_id'));
    const found = ask.world.store.product.filter(({ seller_id }) => seller_id === id);
    return showPage(ask, found, showProduct);
  },
  'GET product/how-to-use': (ask) => {
    // Products with no sections and products with an empty list of them are both left out.
    const explained = ask.world.store.product.filter(({ dynamic_sections }) =>
      Boolean(dynamic_sections?.length)
    );
    return showPage(ask, explained, showProduct);
  },
  'GET banner/filter/{location}': ({ id, world }) =>
    world.store.banner.filter(({ location }) => location === id).map(showBanner),
};
