/*
 * Opens recipes by link and checks what a reader can do with them, how a page closes when its
 * recipe is gone, and that damaged records still show their sound parts. Links put pages on top of
 * each other, so one recipe can be open twice. Pages below stay in the document, which is why some
 * locators ask for visible elements. Faults are set just before the step that meets them, and the
 * same step is then repeated to show that the app has recovered.
 */
import type { Page } from '@playwright/test';

import type { BackEnd } from './backend';
import { expect, test } from './fixtures';
import { seeToast } from './toasts';

test.use({ user: 1 });

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

const openRecipe = (backEnd: BackEnd, id: number) =>
  backEnd.openLink(1, `${backEnd.origin}/l/to/Recipe/${id}`);

test('a shared recipe is scaled, liked, saved and shopped for', async ({ page, backEnd }) => {
  await page.goto('/');
  await openRecipe(backEnd, 32);
  await expect(heading(page, 'Opor Ayam')).toBeVisible();
  await openRecipe(backEnd, 32); // the same once more, on top
  // Both pages are in the document. The first one is looked at again after 'Back'.
  await expect(page.getByTestId('recipe_save_btn')).toHaveCount(2);

  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const milk = page.getByText(/^(800|1200) ml$/).filter({ visible: true });
  await expect(milk).toHaveText('800 ml');
  // 800 ml is meant for 6 servings. Three presses lead to 7, 8 and 9, and 800 / 6 × 9 = 1200.
  for (let person = 7; person <= 9; person += 1) await button('More servings').click();
  await expect(milk).toHaveText('1200 ml');

  await backEnd.fault({ path: 'my-list/create', status: 403 });
  const shop = page.getByRole('button', { name: 'Add to my shopping list' });
  await shop.click();
  await seeToast(page, 'Failed to save recipe ingredients');
  await shop.click();
  await seeToast(page, 'Successfully saved recipe ingredients');
  // Skips the first request, which was refused, and takes the one that succeeded.
  const [, request] = await backEnd.requests('my-list/create');
  const [, second] = (request?.body as { ingredients: unknown[] }).ingredients;
  // The list has to receive the amount for 9 servings that is on the page, not the 800 ml of the
  // recipe.
  expect(second).toMatchObject({ recipe_id: 32, description: '1200 ml' });

  const react = async () => {
    await button('React').click();
    await page.getByRole('menuitem', { name: 'Will Make' }).click();
  };
  await backEnd.fault({ path: 'recipe-like/toggle', status: 500 });
  await react();
  await seeToast(page, 'Failed to like recipe');
  // This presses a button named exactly 'React', so it also shows that the refused reaction has
  // been taken back.
  await react();
  await expect(button('Will Make')).toBeVisible();
  await button('Save').click();
  await expect(button('Unsave')).toBeVisible();

  // The page below shows the same recipe, with its own number of servings.
  await button('Back').click();
  // The number of servings belongs to a page, while the reaction and the saved state belong to the
  // recipe. So this page is back at 800 ml but shows both changes that were made above it.
  await expect(milk).toHaveText('800 ml');
  await expect(button('Will Make')).toBeVisible();
  await expect(button('Unsave')).toBeVisible();

  const { publisher } = await backEnd.record('recipe', 32);
  await page.getByTestId('recipe_publisher').click();
  await expect(heading(page, publisher?.name ?? '').first()).toBeVisible();
});

test('deleting a recipe closes its page only when the server has done it', async ({
  page,
  backEnd,
}) => {
  await page.goto('/');
  await openRecipe(backEnd, 42);
  const name = heading(page, 'Chicken Soup');
  const remove = async () => {
    await page.getByTestId('recipe_options_btn').click();
    await page.getByRole('button', { name: 'Delete' }).click();
    await expect(page.getByText('Are you sure you want to delete this Recipe?')).toBeVisible();
    await page.getByTestId('popup_primary_btn').click();
  };
  await backEnd.fault({ path: 'recipe/delete/*', status: 403 });
  await remove();
  await seeToast(page, 'Failed to delete Recipe');
  // Checked after the toast, when the refusal is known: the page must still be open.
  await expect(name).toBeVisible();
  await remove();
  await seeToast(page, 'Successfully deleted Recipe');
  await expect(name).toBeHidden();

  // The link still works as a link, but the recipe is gone, so its page has to give way to Home.
  await openRecipe(backEnd, 42);
  await seeToast(page, 'Failed to fetch recipes');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  // The same while another page covers it already.
  const reply = await backEnd.fault({ path: 'recipe/42', hold: true });
  await openRecipe(backEnd, 42);
  await openRecipe(backEnd, 32);
  await expect(heading(page, 'Opor Ayam')).toBeVisible();
  await reply.release();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('recipes with broken or missing parts show the rest', async ({ page, backEnd }) => {
  await page.goto('/');
  for (const id of [20, 21, 22, 23, 24, 25, 26, 27, 28]) {
    const { recipename } = await backEnd.record('recipe', id);
    await openRecipe(backEnd, id);
    await expect(heading(page, recipename)).toBeVisible();
    await expect(heading(page, 'Steps')).toBeVisible();
    const nothing = page.getByText('Nothing written here yet');
    // The note stands once in recipe 22 and three times in recipe 24. The other recipes must not
    // show it.
    await expect(nothing).toHaveCount({ 22: 1, 24: 3 }[id] ?? 0);
    // Closes the page, so that its notes and headings aren't counted with those of the next
    // recipe.
    await page.getByTestId('back_btn').click();
  }

  const { ingredients, ...soup } = await backEnd.record('recipe', 32);
  // Puts null before the real ingredients, so that a list which stopped at the first broken entry
  // would never reach the 800 ml.
  const body = { ...soup, ingredients: [null, ...ingredients], sellers: [null], reviews: [null] };
  await backEnd.fault({ path: 'recipe/32', body });
  await openRecipe(backEnd, 32);
  await expect(page.getByText('800 ml')).toBeVisible();
  await expect(heading(page, 'Steps')).toBeVisible();
});
