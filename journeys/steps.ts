/** What several journeys do. */
import type { Page } from '@playwright/test';

export const choose = (page: Page, option: string) =>
  page.getByRole('button', { name: option, exact: true }).click();

export const toast = (page: Page, text: string) => page.getByRole('alert').getByText(text);

/** Presses a button that asks for a photo, and gives it that of a dish. */
export async function choosePhoto(page: Page, option: string, dish: string) {
  const photo = await page.request.get(`/files/uploads/${dish}.jpg`);
  const chooser = page.waitForEvent('filechooser');
  await choose(page, option);
  const file = { name: 'photo.jpg', mimeType: 'image/jpeg', buffer: await photo.body() };
  await (await chooser).setFiles([file]);
}

export async function addPhoto(page: Page, dish: string) {
  await page.getByTestId('add_media_btn').click();
  await choosePhoto(page, 'Photos', dish);
}
