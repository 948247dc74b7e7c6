import { expect, test } from './fixtures';

test.use({ user: 1 });

test('what is shared has its link apart from its text', async ({ phone }) => {
  await phone.openPage('Recipe', { recipeId: 1 });
  await phone.press('recipe_share_btn');
  await phone.press('share_modal_others_btn');
  await expect.poll(() => phone.device.did.join('\n')).toMatch(/Vemora! *\nhttp:\S+$/);
  expect(phone.device.did).toHaveLength(phone.os === 'ios' ? 2 : 1);
});
