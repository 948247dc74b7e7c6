/**
 * What must be visible and not cut off on the smallest phones, with the longer Indonesian texts.
 */
import { expect, test } from './fixtures';
import { create } from './steps';

test.use({ user: 1, viewport: { width: 320, height: 568 } });

// The back end starts with 'SG', but these tests look for Indonesian labels, so the country is set
// before a page opens.
test.beforeEach(({ backEnd }) => backEnd.set({ country: 'ID' }));

test('after an error the button to retry is visible without scrolling', async ({
  page,
  backEnd,
}) => {
  for (const path of ['feed', 'recipe/*', 'occasion/*', 'user-carousel', 'seller/*'])
    await backEnd.fault({ path, status: 500, times: 0 });
  const retry = page.getByRole('button', { name: 'Ketuk untuk coba lagi' });
  for (const way of [page.getByText('Galeri'), page.getByTestId('bottom_tab_cook')]) {
    await page.goto('/');
    await way.click();
    // `toBeInViewport` doesn't scroll, and ratio 1 wants the whole button in sight. The filter
    // passes over retry buttons on hidden screens, as a second match would fail the check.
    await expect(retry.filter({ visible: true })).toBeInViewport({ ratio: 1 });
  }
});

test("a livestream's badge is whole, whatever the count beside it needs", async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('bottom_tab_experiences').click();
  await page.getByText('SIARAN LIVE').click();
  // Words that need more room than their box has are cut: 70 px in a box of 60 gives true, an
  // exact fit false.
  const isCut = (badge: string) => {
    const words = page.getByTestId(badge).first().locator('div');
    return words.evaluate((text) => text.scrollWidth > text.clientWidth);
  };
  for (const state of ['upcoming', 'replay']) {
    expect(await isCut(`ls_card_badge_${state}`), state).toBe(false);
  }
  await page.getByText('Ikan Bakar').click();
  expect(await isCut('ls_badge')).toBe(false);
});

test('the latest choice is scrolled into view', async ({ page }) => {
  await page.goto('/');
  await create(page, 'recipe');
  await page.getByRole('button', { name: '+ Tambah Kategori' }).click();
  await expect(page.getByText('Pilihanmu muncul di sini')).toBeVisible();
  const heading = page.getByRole('heading', { name: 'Bahan Utama' });
  await heading.click({ trial: true }); // once the page has stopped moving
  const before = await heading.boundingBox();
  const isInSight = (name: string) =>
    expect(page.getByTestId('chosen_tag').filter({ hasText: name }).last()).toBeInViewport({
      ratio: 1,
    });
  for (const name of ['Chicken', 'Beef', 'Pork']) {
    await page.getByRole('checkbox', { name }).last().click();
    await isInSight(name);
  }
  // Adding the three tags must not have moved the heading. This is compared before the next
  // clicks, which may scroll the page to reach their checkboxes.
  expect(await heading.boundingBox()).toEqual(before);
  for (const name of ['Dinner', 'Wok']) {
    await page.getByRole('checkbox', { name, exact: true }).last().click();
    await isInSight(name);
  }
});

test('the top comment on a livestream is never cut off', async ({ page, backEnd }) => {
  await page.goto('/');
  await page.getByTestId('bottom_tab_experiences').click();
  await page.getByText('SIARAN LIVE').click();
  await page.getByText('Nasi Goreng for the Whole Street').click();
  const faces = page.getByTestId(/^ls_commentator_\d+_image/);
  // Counts the faces that the container's upper edge runs through. With the edge at 300, a face
  // from 290 to 322 counts; one from 268 to 300.5 doesn't, as a pixel is allowed for fractions,
  // nor does one that begins at 300.
  const cut = () =>
    faces.evaluateAll((found) => {
      const comments = document.querySelector('[data-testid="ls_comment_container"]');
      const top = comments?.getBoundingClientRect().top ?? 0;
      const boxes = found.map((face) => face.getBoundingClientRect());
      return boxes.filter((box) => box.top < top && box.bottom > top + 1).length;
    });
  const budi = await backEnd.as(2);
  for (const message of ['Hungry', 'How long does the rice have to rest before it is fried?']) {
    await budi.post('live-chat', { live_streaming_id: 1, message });
    // The count below is read once, and is 0 without faces too, so the new message must be on
    // screen first.
    await expect(page.getByText(message)).toBeInViewport({ ratio: 1 });
    expect(await cut()).toBe(0);
  }
});

test('placeholders are where the groups will be', async ({ page, backEnd }) => {
  const groups = await backEnd.fault({ path: 'v1/gc/users/joinable-rooms', hold: true });
  await page.goto('/');
  await page.getByTestId('new_group_btn').click();
  await page.getByRole('button', { name: 'Bergabung dengan grup' }).click();
  const grey = page.getByRole('progressbar').last().locator('> div').nth(1);
  await expect(grey).toBeVisible();
  // Measured while the reply is held, because the groups then take the placeholders' place. Where
  // the second one stands also depends on the height of the first and the gap after it.
  const position = await grey.boundingBox();
  await groups.release();
  const second = page.getByTestId('joinnable_room_1');
  await expect(second).toBeVisible();
  expect(await second.boundingBox()).toEqual(position);
});
