/** Two users go through the main features together. */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { addPhoto, choose, create, logOut, openAs, say, setTimes, signIn } from './steps';
import { seeToast } from './toasts';

test.use({ permissions: ['notifications'], actionTimeout: 20_000 });

/**
 * User ids, as `openAs` takes them.
 */
const [ANA, MAYA] = [1, 14];
const GROUP = 'Weeknight Rescue'; // which Ana leads
const SOUP = 'Maya’s Ginger Soup';

/**
 * Finds a message by part of its text, so "Come and watch!" matches "Me. Come and watch!". It
 * looks only inside the open room's list, where the same words elsewhere on the page don't count.
 */
const message = (page: Page, text: string) =>
  page.getByTestId('messages').getByTestId('message').filter({ hasText: text });
/**
 * The exact name matters because a looser match would also find fields whose label merely contains
 * the word. `fill` replaces what the field held.
 */
const write = (page: Page, field: string, text: string) =>
  page.getByRole('textbox', { name: field, exact: true }).fill(text);

// The steps depend on each other: each starts on the pages where the one before left both windows,
// and later ones look for the texts, the group and the recipe of earlier ones. They can't be
// reordered or run alone.
test('Ana and Maya spend an evening together', async ({ browser, backEnd }) => {
  // Three minutes for the whole evening, while the 20 seconds above limit a single action.
  test.setTimeout(180_000);
  const ana = await openAs(browser, backEnd, ANA);
  const maya = await openAs(browser, backEnd, MAYA);

  await test.step('Maya asks to join Ana’s group', async () => {
    await maya.getByTestId('new_group_btn').click();
    await maya.getByText(GROUP).click();
    await choose(maya, 'Request to Join');
    await maya.getByTestId('phone_input').fill('81234567');
    // The button that opened the form has the same name, so the last one is the form's own.
    await maya.getByRole('button', { name: 'Request to Join' }).last().click();
    await choose(maya, 'Got it');
  });

  await test.step('Ana lets her in', async () => {
    await ana.getByRole('button', { name: new RegExp(GROUP) }).click();
    await ana.getByText('1 new request').click();
    await choose(ana, 'Accept request');
    // Maya hasn't reloaded anything: her page must move on by itself once Ana has accepted.
    await choose(maya, 'Next');
    await maya.getByRole('checkbox', { name: 'Find new recipes' }).click();
    await choose(maya, 'Let’s chat!');
  });

  await test.step('they talk about dinner', async () => {
    await say(maya, 'Hello! Who is cooking tonight?');
    // Being in the viewport asks for more than being visible: the list must have scrolled to the
    // new message.
    await expect(message(ana, 'Who is cooking tonight?')).toBeInViewport();
    await say(ana, 'Me. Come and watch!');
    await expect(message(maya, 'Come and watch!')).toBeInViewport();
  });

  await test.step('Ana cooks live', async () => {
    await ana.goBack();
    await create(ana, 'livestream');
    await choose(ana, 'Continue');
    await ana.getByTestId('ls_form_title_input').fill('Soup against the rain');
    await ana.getByTestId(/^ls_form_continue_btn/).click();
    await ana.getByTestId('ls_start_btn').click();
    await expect(ana.getByTestId('ls_badge')).toHaveText('Live');
  });

  await test.step('Maya watches, asks and gives a heart', async () => {
    await maya.goBack();
    await maya.getByText('Feed', { exact: true }).click();
    await maya.getByText('Soup against the rain').first().click();
    // Ana's own presence isn't counted, so one viewer means Maya.
    await expect(ana.getByTestId('ls_viewer_count')).toHaveText('1');
    await maya.getByTestId('ls_comment_input').fill('How much ginger?');
    await maya.getByTestId('ls_send_comment_btn').click();
    await expect(ana.getByText('How much ginger?')).toBeVisible();
    await maya.getByTestId('ls_reaction_btn').click();
    await expect(ana.getByTestId('ls_reaction_count')).toHaveText('1');
  });

  await test.step('the soup is ready', async () => {
    // Maya is still watching here, since she has to see the notice that the stream ended. She
    // leaves in the next step.
    await ana.getByTestId('ls_close_btn').click();
    await choose(ana, 'End Now');
    await expect(maya.getByText('The live stream has ended.')).toBeVisible();
    await ana.getByTestId('ls_desc_input').fill('Thank you for watching');
    await choose(ana, 'Publish to Feed');
    await seeToast(ana, 'Your post has been published');
  });

  await test.step('Maya writes down her own soup and shares it with the group', async () => {
    await maya.goBack();
    await create(maya, 'recipe');
    await write(maya, 'Add recipe title', SOUP);
    await addPhoto(maya, 'chicken-soup');
    await write(maya, 'Add caption of your recipe', 'For rainy evenings.');
    await write(maya, 'Ingredients', '1 chicken\n50 g ginger');
    await write(maya, 'Steps', 'Put everything into a pot.\nWait.');
    await setTimes(maya, '05', '10');
    await choose(maya, '+ Add Category');
    await maya.getByRole('checkbox', { name: 'Noodles' }).click();
    await choose(maya, 'Done');
    await maya.getByTestId('wizard_next_btn').click();
    // The same button leads on from both pages. Without this wait, the second click could still
    // land on the first page.
    await expect(maya.getByRole('heading', { name: 'Difficulty' })).toBeVisible();
    await maya.getByTestId('wizard_next_btn').click();
    await choose(maya, 'Publish Recipe');
    await choose(maya, 'Send');
    await maya.getByTestId('success_more').click(); // as soon as it is published
    await maya.getByTestId('share_modal').getByText(GROUP).click();
    // Sharing leads Maya into the room, with the recipe as a message in view.
    await expect(message(maya, SOUP)).toBeInViewport();
  });

  await test.step('Ana finds it there and keeps it', async () => {
    await ana.getByTestId('bottom_tab_home').click();
    await ana.getByRole('button', { name: new RegExp(GROUP) }).click();
    await message(ana, SOUP).getByRole('button', { name: 'Save recipe' }).click();
    await expect(ana.getByRole('heading', { name: SOUP })).toBeVisible();
    await choose(ana, 'Save');
    // The button changes its name once the recipe is kept, which shows that saving worked.
    await expect(ana.getByRole('button', { name: 'Unsave' })).toBeVisible();
    // Back from the recipe to the room, where `say` can write.
    await ana.goBack();
    await say(ana, 'Tomorrow!');
    await expect(message(maya, 'Tomorrow!')).toBeInViewport();
  });

  await test.step('Maya signs out, and in again to find everything as it was', async () => {
    await maya.goBack();
    await logOut(maya);
    await signIn(maya, backEnd, 'maya@example.com');
    await maya.getByRole('button', { name: new RegExp(GROUP) }).click();
    // One text from Ana, a shared recipe and a later reply must all come back after the new login.
    // Visible is enough here, as older messages may lie outside the viewport.
    for (const text of ['Come and watch!', SOUP, 'Tomorrow!']) {
      await expect(message(maya, text)).toBeVisible();
    }
    await maya.goBack();
    await maya.getByTestId('bottom_tab_profile').click();
    // Limited to the profile, because the soup's name also occurs in the room.
    await expect(maya.getByTestId('profile_page').getByText(SOUP)).toBeVisible();
  });
});
