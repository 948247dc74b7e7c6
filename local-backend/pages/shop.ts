/** The web pages of brands, and the carts of grocers. */
import { refuse, type World } from '../call';
import type { Kinds } from '../stored';
import { escape, html, paragraphs, picture } from './html';

type Product = Kinds['product'];

function firstPicture({ origin }: World, { images }: Product): string | null {
  // `images` is a JSON array kept as text. Null or an empty array gives no name, and then the
  // product has no picture.
  const [name] = JSON.parse(images ?? '[]') as string[];
  return name ? `${origin}/files/brand_portal/product/${name}` : null;
}

/**
 * The result is already escaped, so callers insert it as it is.
 */
const priceOf = ({ currency, price }: Product) => escape(currency + price);

function productRows(world: World, products: Product[]): string {
  const rows = products.map(
    (product) =>
      `<a class="row" href="/web/brand/${product.seller_id}/${product.id}">
        ${picture(firstPicture(world, product))}
        <span>${escape(product.name)}</span><b>${priceOf(product)}</b></a>`
  );
  // Without products the heading goes as well, for instance below a brand's only product.
  return rows.length > 0 ? `<h2>In the shop</h2>${rows.join('')}` : '';
}

/** A brand with what it sells, or one of its products with the others below. */
export function brandPage(world: World, brandId: string, productId?: string) {
  const { product, seller } = world.store;
  const brand = seller.need(Number(brandId));
  // Limiting the products to the brand also guards the look-up below: another brand's product
  // under this address is a 404.
  const all = product.filter((one) => one.seller_id === brand.id);
  // Only a missing segment shows the brand. An empty string counts as a product's id and ends in
  // the 404 below.
  if (productId === undefined) {
    const cover = `${world.origin}/files/brand_portal/cover_image/${brand.brand_portal_image}`;
    return html(
      brand.name,
      `${picture(cover)}<h1>${escape(brand.name)}</h1>${paragraphs(brand.description ?? '')}
      ${productRows(world, all)}`
    );
  }
  // The ids are compared as text, so `07` doesn't find product 7.
  const shown = all.find(({ id }) => String(id) === productId) ?? refuse(404);
  return html(
    shown.name,
    `${picture(firstPicture(world, shown), 'square')}
    <p class="soft">${escape(brand.name)}</p><h1>${escape(shown.name)}</h1>
    <p class="when">${priceOf(shown)}</p>${paragraphs(shown.description)}
    ${productRows(
      world,
      all.filter((one) => one !== shown)
    )}`
  );
}

/** A made-up price in cents, always the same for an ingredient. Meat, fish and dairy cost more. */
function centsFor(id: number, aisle = ''): number {
  // The first match wins and surcharges don't add up: an aisle that names both meat and dairy
  // costs 600 extra, not 800.
  const extra = /Meat|Fish/.test(aisle) ? 600 : /Dairy/.test(aisle) ? 200 : 0;
  // The remainder picks one of the seven base prices. Ingredient 9 has the remainder 2, so it
  // costs 240, and 840 in a fish aisle.
  return extra + ([90, 150, 240, 190, 320, 280, 110][id % 7] ?? 0);
}

/**
 * Amounts stay whole cents until they are shown, so sums have no rounding errors: 840 gives
 * `S$8.40`.
 */
const dollars = (cents: number) => `S$${(cents / 100).toFixed(2)}`;

/**
 * A grocer's cart. It has what the app's web view must be able to handle: addresses that change
 * without a new page, and links to other apps.
 */
export function cartPage({ origin, store }: World, vendorId: string, recipeId: string) {
  const vendor = store.vendor.need(Number(vendorId));
  // Unlike `invitation`, this takes only the number of a recipe, not its slug.
  const recipe = store.recipe.need(Number(recipeId));
  const lines = recipe.ingredients.map(({ id, name, category_id, pivot }) => {
    // If no category is found, the row has no icon, and `centsFor` falls back to an empty aisle
    // without a surcharge.
    const aisle = store['shop-category'].get(category_id ?? 0);
    // Dropping empty parts before joining avoids stray spaces: a quantity of 2 without a serving
    // gives `2`.
    const amount = [pivot.quantity, pivot.serving].filter(Boolean).join(' ');
    const cents = centsFor(id, aisle?.shopping_list_category);
    return { name, amount, icon: aisle?.icon ?? null, cents };
  });
  const total = lines.reduce((sum, { cents }) => sum + cents, 0);
  const rows = lines.map(
    ({ name, amount, icon, cents }) =>
      `<div class="row">${picture(icon)}<span>${escape(name)}<small>${escape(amount)}</small></span>
      <b>${dollars(cents)}</b></div>`
  );
  // The script reaches both elements through the globals that browsers create for ids, so `times`
  // and `delivery` must keep their ids. `pushState` fires no `popstate`, hence the direct call of
  // `show`. Choosing a time goes back in the history, which does fire it and swaps the two again.
  // The vendor's colour becomes the page's accent.
  return html(
    `Your cart at ${vendor.name}`,
    `<p class="soft">${escape(vendor.name)}</p><h1>${escape(recipe.recipename)}</h1>
    ${rows.join('')}
    <div class="row"><span>Delivery</span><b>Free</b></div>
    <div class="row"><span>Total</span><b>${dollars(total)}</b></div>
    <p id="times" hidden>
      <button class="button">Today, 18:00 to 20:00</button>
      <button class="button">Tomorrow, 9:00 to 11:00</button>
    </p>
    <button class="button" id="delivery">Choose a delivery time</button>
    <a class="button" href="intent://cart/${recipe.id}#Intent;scheme=grocer;end">Open in the grocer’s app</a>
    <a class="button main" href="${origin}/web/grocer/${vendor.id}/ordered">Order for ${dollars(total)}</a>
    <script>
      const show = () => {
        times.hidden = location.hash !== '#delivery';
        delivery.hidden = !times.hidden;
      };
      delivery.onclick = () => { history.pushState({}, '', '#delivery'); show(); };
      times.onclick = () => history.back();
      addEventListener('popstate', show);
    </script>`,
    vendor.button_color
  );
}
