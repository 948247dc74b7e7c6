/*
 * Goes from the Cook tab to a collection, then through a failed and retried load to a shared list,
 * and reopens that list by its link. The address that the share sheet received is what the second
 * half opens, so both ways must end at the same page.
 */
import { expect, test } from './fixtures';

test.use({ user: 1 });

test('from "what shall I cook?" to a recipe, and by a shared link to the same', async ({
  page,
  backEnd,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Cook' }).click();
  await page.getByRole('button', { name: 'Hari Raya Table' }).click();
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  await expect(heading('Hari Raya Table')).toBeVisible();
  await page.goBack();

  const rows = await backEnd.fault({ path: 'recipe', method: 'GET', status: 500, times: 0 });
  await page.getByRole('button', { name: 'Diets' }).click();
  await page.getByRole('button', { name: 'Tap to Retry' }).waitFor();
  await rows.remove();
  await page.getByRole('button', { name: 'Tap to Retry' }).click();
  // The "See All" button isn't inside the heading, so this climbs two levels to the element that
  // holds both.
  const title = heading('Light').locator('../..');
  await title.getByRole('button', { name: 'See All' }).click(); // the rows come in any order
  await page.getByRole('button', { name: 'Share' }).click();
  // Undefined until something was shared, so the poll below waits for it.
  const shared = async () => (await backEnd.did('share-sheet'))[0]?.data as { url: string };
  await expect.poll(shared).toBeTruthy();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('button', { name: 'Share' })).toBeHidden();

  await backEnd.openLink(1, (await shared()).url as `http${string}`);
  await expect(page.getByRole('button', { name: 'Share' })).toBeVisible();
  await expect(heading('Light').last()).toBeVisible();
  await page.getByRole('button', { name: 'Nasi Goreng' }).last().click();
  await expect(heading('Nasi Goreng')).toBeVisible();
});
