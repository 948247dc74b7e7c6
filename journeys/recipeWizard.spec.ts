/*
 * Takes the recipe wizard from an empty form to a published recipe, and through drafts, sorting
 * and interrupted uploads. Small helpers carry the tests: `open` starts the wizard, `hold` and
 * `drag` move rows with the mouse, and `publish` goes through the last pages. Pasted text becomes
 * rows, and the tests follow these rows into the request, the draft and the page of the recipe.
 * Several tests reload the page without saving, because what was entered has to survive that.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { addPhoto, choose, create, setTimes } from './steps';
import { seeToast } from './toasts';

test.use({ user: 1 });

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const next = (page: Page) => page.getByTestId('wizard_next_btn').click();

/**
 * `draft` is the name of the button that brings a draft back. Without it the wizard stays as it
 * opens.
 */
async function open(page: Page, draft?: string) {
  await create(page, 'recipe');
  if (draft) await choose(page, draft);
}

/** Presses the drag handle of a row until the row is lifted. Returns the handle's x. */
async function hold(page: Page, row: string) {
  await expect(page.getByTestId('drag_handle').first()).toBeVisible();
  const text = page.getByTestId('wizard').getByText(row, { exact: true });
  await text.hover(); // once it stands still
  const { x, y, width } = (await text.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  // The handle is to the left of the text, so the pointer goes 20 pixels left of it and 10 below
  // its top.
  await page.mouse.move(x - 20, y + 10);
  const takeHold = async () => {
    // Ends the press of an attempt that failed, since the next one has to begin with a fresh
    // press. At the first attempt there is nothing to release.
    await page.mouse.up();
    await page.mouse.down();
    // A lifted row is drawn larger, so its text becomes wider than it was when measured above.
    // This is the sign that the drag has begun.
    const raised = () => text.boundingBox().then((box) => box?.width);
    await expect.poll(raised, { timeout: 1000 }).toBeGreaterThan(width);
  };
  await expect(takeHold).toPass(); // a list that has just appeared can't be dragged yet
  return x - 20;
}

async function drag(page: Page, row: string, to: string) {
  const x = await hold(page, row);
  // Measured anew at each call, because the row at the target moves while another is dragged over
  // it.
  const position = () => page.getByTestId('wizard').getByText(to, { exact: true }).boundingBox();
  const target = await position();
  // Moves in 20 small steps, as a finger would, and not in one jump. It ends 5 pixels below the
  // top of the target row.
  await page.mouse.move(x, (target?.y ?? 0) + 5, { steps: 20 });
  // Letting go before the target has moved aside could leave the order as it was.
  await expect.poll(position).not.toEqual(target); // it makes space
  await page.mouse.up();
}

async function publish(page: Page) {
  await page.getByTestId('wizard_next_btn').dblclick(); // the second tap leads no further
  await expect(page.getByRole('heading', { name: 'Difficulty' })).toBeVisible();
  await next(page);
  await choose(page, 'Publish Recipe');
  await page.getByRole('button', { name: 'Send' }).dblclick(); // nor does this one
  await expect(page.getByText('Hooray!')).toBeVisible();
}

test('a recipe is written, published and changed', async ({ page, backEnd }) => {
  await page.goto('/');
  await open(page);
  await field(page, 'Add recipe title').fill('Laksa Lemak');
  // Without a photo the wizard stays on this page and says what is missing.
  await next(page);
  await seeToast(page, 'min 1 pic');
  await addPhoto(page, 'laksa');
  await field(page, 'Add caption of your recipe').fill('Rich and ready in an hour.');

  // Each press saves the text of the previous field, and still presses its button.
  await field(page, 'Ingredients').fill('1. 500 g rice noodles\n2. ½ tsp salt');
  await field(page, 'Steps').fill('1. Soak the noodles.\n2. Boil for 10 minutes.');
  const ingredients = page.getByTestId('ingredients');
  await ingredients.getByRole('button', { name: '+ Add Header' }).click();
  await field(page, 'Add Header').fill('Broth');
  await ingredients.getByRole('button', { name: '+ Add Ingredient' }).click();
  await field(page, 'Add Ingredient').fill('1 tsp salt');
  await ingredients.getByRole('button', { name: '+ Add Ingredient' }).click();
  await field(page, 'Add Ingredient').fill('2 eggs');
  await ingredients.getByRole('button', { name: '+ Add Header' }).click();
  await field(page, 'Add Header').fill('Garnish');
  await ingredients.getByRole('button', { name: '+ Add Ingredient' }).click();
  await field(page, 'Add Ingredient').fill('1 lime');
  await choose(page, '+ Add Step');
  // The two pasted lines are steps 1 and 2, so the new field is the third.
  await field(page, 'Step 3').fill('Fill the bowls.');
  await setTimes(page, '05', '10');
  await next(page);
  await seeToast(page, 'Tag minimum 1 category');
  const hint = page.getByTestId('wizard').getByText('Tag minimum 1 category');
  // Remembers the colour of the hint while it warns. The check after the first category can then
  // ask for a different one without naming any colour.
  const warning = await hint.evaluate((text) => getComputedStyle(text).color);
  await choose(page, '+ Add Category');
  await page.getByRole('checkbox', { name: 'Noodles' }).click();
  await expect(hint).not.toHaveCSS('color', warning);
  await page.getByRole('checkbox', { name: 'Peranakan' }).click();
  await choose(page, 'Done');
  await publish(page);
  const [created] = await backEnd.requests('recipe/create');
  // A row belongs to the header above it. The first salt stands before any header and has no
  // section, while the second one comes under 'Broth'. Fields that aren't listed here are not
  // compared.
  expect(created?.body).toMatchObject({
    ingredients: [
      { name: 'rice noodles', quantity: '500', serving: 'g', section: null },
      { name: 'salt', quantity: '0.5', serving: 'tsp', section: null },
      { name: 'salt', quantity: '1', serving: 'tsp', section: 'Broth' },
      { name: 'eggs', quantity: '2', section: 'Broth' },
      { name: 'lime', quantity: '1', section: 'Garnish' },
    ],
    recipe: {
      instructions: ['Soak the noodles.', 'Boil for 10 minutes.', 'Fill the bowls.'],
      preptime: 5,
      cookingtime: 10,
    },
  });
  await choose(page, 'See My Recipe');

  const edit = async () => {
    // The last button is the one of the page on top; pages below may have their own.
    await page.getByTestId('recipe_options_btn').last().click();
    await choose(page, 'Edit Recipe');
  };
  await edit();
  await expect(field(page, 'Add recipe title')).toHaveValue('Laksa Lemak');
  await field(page, 'Add recipe title').fill('Laksa Lemak with Prawns');
  await page.reload(); // without saving
  await page.getByTestId('bottom_tab_profile').click();
  // The profile still shows the old title, since the new one has been typed but not published.
  await page.getByRole('button', { name: 'Laksa Lemak' }).first().click();
  await edit();
  await choose(page, 'Retrieve Draft');
  await expect(field(page, 'Add recipe title')).toHaveValue('Laksa Lemak with Prawns');
  // The button is named after the whole row, so this also shows that the amount, unit and name
  // came back from the server.
  await choose(page, 'Edit Ingredient: 500 g rice noodles');
  await field(page, 'Edit Ingredient').fill('400 g rice noodles');
  await publish(page);
  await choose(page, 'See My Recipe');
  await expect(page.getByText('400 g')).toBeVisible();
  await page.getByTestId('back_btn').last().click();
  const feed = page.getByTestId('feed');
  await expect(feed.getByText('Laksa Lemak with Prawns')).toBeInViewport(); // at its top
});

test('a draft comes back with rows, order, pictures and tags', async ({ page }) => {
  await page.goto('/');
  await open(page);
  await page.getByTestId('back_btn').last().click(); // nothing to lose, so nothing is asked
  await open(page);
  await addPhoto(page, 'laksa');
  await field(page, 'Ingredients').fill('500 g rice noodles\n1 tsp salt\n2 eggs');
  await field(page, 'Steps').fill('Soak\nBoil');
  const ingredients = page.getByTestId('ingredients');
  await ingredients.getByRole('button', { name: 'Reorder' }).click();
  // Turns noodles, salt, eggs into noodles, eggs, salt. The new order is checked here and again in
  // the draft.
  await drag(page, 'eggs', 'salt');
  await page.getByTestId('wizard').getByRole('button', { name: 'Done' }).click();
  await expect(ingredients).toContainText(/rice noodles.*eggs.*salt/);
  await choose(page, '+ Add Category');
  await page.getByRole('checkbox', { name: 'Noodles' }).click();
  await choose(page, 'Done');
  await choose(page, '+ Add Step');
  // This step is left open, without a press that would end the edit. Leaving the page has to save
  // it with the rest, as the last checks show.
  await field(page, 'Step 3').fill('Fill the bowls.');
  await page.getByTestId('back_btn').last().click();
  await choose(page, 'Leave page');

  await open(page, 'Retrieve Draft');
  await expect(page.getByTestId('photo_page')).toHaveCount(1);
  await expect(ingredients).toContainText(/rice noodles.*eggs.*salt/);
  await expect(page.getByTestId('steps')).toContainText(/Soak.*Boil.*Fill the bowls/);
  await expect(page.getByRole('checkbox', { name: 'Noodles' })).toBeVisible();
});

test('a long list of ingredients is edited and sorted quickly', async ({ page, backEnd }) => {
  // The hold is never released, so the units are missing during the whole test, also after the
  // reload.
  await backEnd.fault({ path: 'serving-units', hold: true }); // it is read without waiting for them
  await page.goto('/');
  await open(page);
  const lines = Array.from({ length: 40 }, (_, index) => `${index + 1} g food${index + 1}`);
  await field(page, 'Ingredients').fill(lines.join('\n'));
  const ingredients = page.getByTestId('ingredients');
  await ingredients.getByRole('button', { name: 'Done' }).click();
  await choose(page, 'Edit Ingredient: 2 g food2');
  // One row is replaced by two: food2 becomes rice and eggs, and both stay between food1 and
  // food3.
  await field(page, 'Edit Ingredient').fill('2 kg rice\n3 eggs');
  await choose(page, 'Edit Ingredient: 4 g food4'); // ends the edit before
  await expect(field(page, 'Edit Ingredient')).toHaveValue('4 g food4');
  await expect(ingredients).toContainText(/food1.*rice.*eggs.*food3/);

  await ingredients.getByRole('button', { name: 'Reorder' }).click();
  const x = await hold(page, 'food1');
  // Holds the row 30 pixels above the lower edge, where the page has to scroll by itself. The
  // pointer then stays still.
  await page.mouse.move(x, (page.viewportSize()?.height ?? 0) - 30, { steps: 20 });
  const held = page.getByTestId('wizard').getByText('food1', { exact: true });
  // Food20 serves as a mark: its top gets smaller as the page moves on beneath the held row.
  const top = async () => (await page.getByText('food20', { exact: true }).boundingBox())?.y;
  await expect.poll(top).toBeLessThan(700); // the page moves on
  await expect(held).toBeInViewport();
  await page.mouse.up();
  await page.getByTestId('wizard').getByRole('button', { name: 'Done' }).click();
  // The amount follows the name, with or without a space. Asking for '1 g' after 'food1' keeps
  // food10 to food19 from matching.
  await expect(ingredients).toContainText(/food20.*food1 ?1 g/);

  await field(page, 'Steps').fill('Soak\nBoil');
  await page.reload(); // without saving
  await open(page, 'Retrieve Draft');
  await expect(page.getByTestId('steps')).toContainText(/Soak.*Boil/);
  // The order made by dragging has to be in the draft too, although the page was reloaded without
  // a word to the wizard.
  await expect(ingredients).toContainText(/food20.*food1 ?1 g/);
});

test('a recipe is published even if a link opens another page and then the app ends', async ({
  page,
  backEnd,
}) => {
  await page.goto('/');
  const edit = async () => {
    // %2F is an encoded slash, so this has to open the same page as Recipe/1.
    await backEnd.openLink(1, `${backEnd.origin}/l/to/Recipe%2F1`);
    await page.getByTestId('recipe_options_btn').last().click();
    await choose(page, 'Edit Recipe');
  };
  await edit();
  await field(page, 'Add recipe title').fill('Fried rice, smokier');
  await next(page);
  await expect(page.getByRole('heading', { name: 'Difficulty' })).toBeVisible();
  await next(page);
  await choose(page, 'Publish Recipe');
  // Set after the wizard has been filled in but before 'Send', so that the change can't reach the
  // record while the page is still open.
  const { remove } = await backEnd.fault({ path: 'recipe/edit/1', hold: true });
  await choose(page, 'Send');
  await backEnd.openLink(1, `${backEnd.origin}/l/to/cook`); // while the sheet is still closing
  // Waits until the request has left the app. The reload then interrupts an upload that has really
  // begun.
  await expect.poll(() => backEnd.requests('recipe/edit/1')).toHaveLength(1);
  await page.reload();
  // Lets requests through again. The toast then comes from the reloaded app, which has to finish
  // the upload by itself.
  await remove();
  await seeToast(page, 'Your post has been published');
  expect((await backEnd.record('recipe', 1)).recipename).toBe('Fried rice, smokier');
  await edit();
  await expect(field(page, 'Add recipe title')).toHaveValue('Fried rice, smokier');
  // A draft that was still offered now would bring back changes that are already published.
  await expect(page.getByRole('button', { name: 'Retrieve Draft' })).toHaveCount(0);
});
