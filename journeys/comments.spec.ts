/*
 * Takes a recipe's comments through their life as user 1: others' comments arrive live, her own
 * are sent, edited and deleted, and drafts survive. The first test is one long story in which each
 * step needs the comments and the draft left by those before. The second replaces the back end's
 * reply to show that one unusable comment costs only itself.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { seeToast } from './toasts';

test.use({ user: 1 });

/**
 * Looks in the list alone, since the same words can also stand in the input field.
 */
const comment = (page: Page, text: string | RegExp) => page.getByTestId('comments').getByText(text);

/**
 * Acts on the last comment in the list, so the one a step means must be last at that moment: first
 * Budi's, later the user's own.
 */
async function choose(page: Page, option: string) {
  await page.getByRole('button', { name: 'More', exact: true }).last().click();
  await page.getByRole('button', { name: option, exact: true }).click();
}

test('a comment is written, edited and deleted', async ({ page, backEnd }) => {
  // Small pages make the sample comments need a second one, which the fault below holds back.
  await backEnd.set({ page_size: 4 });
  const secondPage = await backEnd.fault({
    path: 'recipe-comment/get-by-recipe',
    match: { page: '2' },
    hold: true,
  });
  const open = () => backEnd.openLink(1, `${backEnd.origin}/l/to/Recipe Comments/1`);
  await page.goto('/');
  await open();
  await expect(comment(page, /Cold rice/)).toBeInViewport();
  // Budi's comment comes as a realtime event, which an app that isn't connected yet would miss.
  await backEnd.connected('realtime');

  // Somebody else's comment shows at once, and not twice when its page is loaded.
  const budi = await backEnd.as(2);
  await budi.post('recipe-comment/create', { recipe_id: 1, comment: 'Made it twice' });
  await expect(comment(page, 'Made it twice')).toBeVisible();
  await page.getByTestId('comments').hover();
  await page.mouse.wheel(0, 2000);
  const pages = () => backEnd.requests('recipe-comment/get-by-recipe');
  // More than one request means that the second page has been asked for and is being held, so the
  // release really lets it in after the live comment.
  await expect.poll(async () => (await pages()).length).toBeGreaterThan(1);
  await secondPage.release();
  await expect(comment(page, /eighteen minutes/)).toBeVisible();
  await expect(comment(page, 'Made it twice')).toHaveCount(1);
  await choose(page, 'Report');
  await expect(comment(page, 'Made it twice')).toHaveCount(0);

  const input = page.getByTestId('comment_input');
  const send = page.getByRole('button', { name: 'Send' });
  await input.fill('  \n');
  await expect(send).toBeDisabled();
  await input.fill('');
  // `$&` has a special meaning in the replacement text of `String.replace`, so it shows whether
  // typed text is put in unchanged.
  await input.pressSequentially('$& thanks @bu');
  await page.getByTestId('tag_suggestion').getByText('Budi').click();
  await expect(input).toHaveValue('$& thanks @Budi#2 ');
  // Fails one request only, so the same text goes through on the second click.
  await backEnd.fault({ path: 'recipe-comment/create', status: 500 });
  await send.click();
  await seeToast(page, 'Failed submitting your comment');
  await expect(input).toHaveValue('$& thanks @Budi#2 ');
  await send.click();
  await expect(comment(page, /^\$& thanks Budi/)).toBeInViewport();
  await expect(input).toHaveValue('');
  await expect(input).toBeFocused(); // for the next one

  // A draft must step aside for the edit and return once that is sent.
  await input.fill('Half a thought');
  await choose(page, 'Edit Comment');
  await expect(input).toHaveValue('$& thanks @Budi#2 ');
  await input.fill('Thanks everybody');
  await send.click();
  await expect(comment(page, 'Thanks everybody')).toBeVisible();
  await expect(input).toHaveValue('Half a thought');
  await choose(page, 'Edit Comment');
  await expect(input).toHaveValue('Thanks everybody');
  // Leaves in the middle of an edit, to see which text the field holds on return.
  await page.goBack();
  await expect(input).toBeHidden();
  await open();
  await expect(input).toHaveValue('Half a thought'); // or it would replace the other comment
  await expect(comment(page, 'Thanks everybody')).toBeVisible();
  await choose(page, 'Delete');
  await expect(comment(page, 'Thanks everybody')).toHaveCount(0);

  await comment(page, 'Kirana').last().click();
  await expect(page.getByText('@kirana')).toBeVisible();
});

test('a broken comment doesn’t hide the others', async ({ page, backEnd, provokes }) => {
  const path = 'recipe-comment/get-by-recipe';
  const user = { id: 2, name: 'Budi', avatar: null };
  // The first comment has null where text belongs, and the second is sound.
  const data = [
    { id: 1, comment: null, user },
    { id: 2, comment: 'Still here', user },
  ];
  provokes('@ErrorBoundary');
  // Lasts for the whole test, because both the recipe's page and its page of comments show this
  // data.
  await backEnd.fault({ path, body: { data, current_page: 1, last_page: 1, total: 2 }, times: 0 });
  await page.goto('/');
  await backEnd.openLink(1, `${backEnd.origin}/l/to/Recipe/1`);
  await expect(page.getByText('Still here')).toBeVisible();
  await page.getByTestId('recipe_comments_btn').click();
  await expect(comment(page, 'Still here')).toBeVisible();
});
