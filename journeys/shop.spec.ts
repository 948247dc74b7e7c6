/*
 * Follows the shop through a purchase and through the use of the shopping list with a broken
 * connection. Both tests first close the introduction of the shop, then switch between offline and
 * online at chosen moments. The page shows what the user sees at once, while separate back-end
 * sessions show what was really saved. Most steps therefore come in pairs: the change on the
 * screen, and later its arrival on the server.
 */
import { expect, test } from './fixtures';
import { seeToast } from './toasts';

test.use({ user: 1 });

test('from a recipe to a full basket', async ({ page, backEnd, context, provokes }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByText('Get Started').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'FAIRPRICE' }).click();
  await page.getByRole('button', { name: 'Nasi Kerabu' }).click();
  // The wait begins before the press, so a quick reply can't be missed. The end of the pattern
  // leaves out longer paths such as shopping-item/create. The reply is awaited in full before the
  // connection is cut, since the list is read offline afterwards.
  const list = page.waitForResponse(/shopping-item$/);
  await page.getByTestId('recipe_shop_btn').click();
  await seeToast(page, 'Successfully saved recipe ingredients');
  await page.goBack();

  // The shop may have no reception.
  await (await list).finished();
  provokes('Network Error');
  await context.setOffline(true);
  await page.getByRole('tab', { name: 'Ingredients' }).click();
  await expect(page.getByText('(Nasi Kerabu)').first()).toBeVisible();
  await context.setOffline(false);

  await page.getByRole('tab', { name: 'My List' }).click();
  await expect(
    page.getByRole('heading', { name: 'Shoppable Recipes with FairPrice' })
  ).toBeVisible();
  await page.getByRole('button', { name: 'Shop Ingredients Via' }).first().click();
  // A frame locator is looked up anew for each use, so it keeps working when the cart shows
  // another page.
  const cart = page.frameLocator('iframe');
  await expect(cart.getByRole('heading', { name: 'Makaroni Schotel' })).toBeVisible();
  await page.getByText('Shop household items').click();
  await page.getByRole('button', { name: 'Switch Recipe' }).click();
  // Held before the cart opens, so that its page is still loading a picture while the user already
  // makes a choice.
  const picture = await backEnd.fault({ path: 'files/web-assets/*', hold: true });
  await page.getByRole('button', { name: 'Shop Ingredients', exact: true }).last().click();
  await expect(cart.getByRole('heading', { name: 'Nasi Kerabu' })).toBeVisible();
  await expect(page.getByText('Switch Between Recipes')).toBeHidden(); // it takes the taps until then

  await cart.getByRole('button', { name: 'Choose a delivery time' }).click();
  // This choice exists only in the page inside the frame. That it is still there after the
  // picture, the break and the return of the connection shows that the cart wasn't loaded again.
  const chosen = cart.getByRole('button', { name: /^Today/ });
  await expect(chosen).toBeVisible(); // the page is there before its last picture
  await picture.release();
  await context.setOffline(true);
  await expect(page.getByText('You’re offline').first()).toBeAttached(); // below the cart
  await context.setOffline(false);
  await expect(chosen).toBeVisible();
  // Back moves within the cart: the choice is gone, but the order can still be placed from there.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(chosen).toBeHidden();
  await cart.getByRole('link', { name: /^Order for/ }).click();
  await expect(cart.getByText('Your order is on its way.')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();

  await page.getByRole('button', { name: 'More: Nasi Kerabu' }).click();
  await page.getByRole('button', { name: 'Bought' }).click();
  await seeToast(page, 'Successfully marked as bought');
  // Read from the server with a new session, so the toast alone isn't taken as proof. The last
  // entry must be the recipe just bought.
  const entries = await (await backEnd.as(1)).get<{ status: number }[]>('my-list/user');
  expect(entries.at(-1)).toMatchObject({ status: 1, recipe: { recipename: 'Nasi Kerabu' } });
});

test('the shopping list works without a connection', async ({
  page,
  backEnd,
  context,
  provokes,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByText('Get Started').waitFor();
  await page.keyboard.press('Escape');
  const [spoilt, ...others] = await (await backEnd.as(1)).get<{ recipe: object }[]>('my-list/user');
  // One entry gets a recipe without ingredients and the others stay as they are. Such an entry
  // must not keep the list from being shown.
  const recipe = { ...spoilt?.recipe, ingredients: null };
  await backEnd.fault({ path: 'my-list/user', times: 0, body: [{ ...spoilt, recipe }, ...others] });
  await page.getByRole('tab', { name: 'My List' }).click();
  await expect(page.getByText('Soto Ayam')).toBeVisible();

  await page.getByRole('tab', { name: 'Ingredients' }).click();
  const search = page.getByPlaceholder('Add Ingredients to your list');
  const look = async (text: string) => {
    await page.getByRole('button', { name: 'Add Ingredients to your List' }).click();
    await search.fill(text);
  };
  // Empties the field before closing, so the next search begins without old text.
  const leave = async () => {
    await search.fill('');
    await page.getByRole('button', { name: 'Close' }).click();
  };
  const item = (name: string) => page.getByRole('checkbox', { name, exact: true });
  // The new item is confirmed only after the user has started another search. The late reply has
  // to add the item without touching the text 'pepper'.
  const late = await backEnd.fault({ path: 'shopping-item/create', hold: true });
  await look('lemongr');
  await page.getByRole('button', { name: 'Lemongrass stalks', exact: true }).click();
  await leave();
  await look('pepper');
  await late.release();
  await expect(item('Lemongrass stalks')).toBeAttached();
  await expect(search).toHaveValue('pepper');
  await leave();
  await expect(item('Lemongrass stalks')).toBeInViewport();

  await page.getByRole('tab', { name: 'My List' }).click();
  // The same user on a second device. The item created there must appear when the tab is opened
  // again, without a reload.
  const otherPhone = await backEnd.as(1);
  await otherPhone.post('shopping-item/create', { ingredient_id: 7, is_checked: false });
  await page.getByRole('tab', { name: 'Ingredients' }).click();
  await expect(item('Kecap manis')).toBeAttached();

  // The search is left open on purpose while the connection goes; it has to be closed by the time
  // the connection is back.
  await look('pepper');
  provokes('Network Error');
  await context.setOffline(true);
  await expect(page.getByRole('button', { name: 'You’re offline' })).toBeVisible();
  for (const name of ['Lemongrass stalks', 'Cucumber']) {
    await item(name).click();
    await expect(item(name)).toBeChecked();
  }
  await page.getByRole('button', { name: 'Delete: Kecap manis' }).click();
  await expect(item('Kecap manis')).toBeHidden();
  // A check for hidden passes at once, so only a real wait can show that the item stays away.
  await page.waitForTimeout(3000); // it must not come back under the thumb
  await expect(item('Kecap manis')).toBeHidden();
  await page.getByRole('button', { name: 'Delete: Eggs' }).click();
  await expect(item('Eggs')).toBeHidden();
  const categories = page.getByRole('heading', { name: /^(Eggs & Dairy|Others)$/ });
  await expect(categories.first()).toHaveText('Eggs & Dairy'); // they keep their order
  // Counts on the server, not on the page, where both items are already checked while offline.
  const checked = async () => {
    const items = await (await backEnd.as(1)).get<{ is_checked: boolean }[]>('shopping-item');
    return items.filter(({ is_checked }) => is_checked).length;
  };
  // Taken while the page is offline, so neither change is included. If it is 1, the poll below
  // waits for 3: one for each item checked in the loop.
  const before = await checked();
  await context.setOffline(false);
  await expect.poll(checked).toBe(before + 2);
  await expect(search).toBeHidden(); // it would take the next tap
  await expect(item('Lemongrass stalks')).toBeChecked();
  // An item may have no ingredient, which gives undefined here instead of an error. The second
  // session then confirms that the offline deletion reached the server too.
  const names = async () => {
    const items = await otherPhone.get<{ ingredient: { name: string } | null }[]>('shopping-item');
    return items.map(({ ingredient }) => ingredient?.name);
  };
  await expect.poll(names).not.toContain('Kecap manis');
});
