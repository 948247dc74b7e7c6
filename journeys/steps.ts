/** Steps that several journeys share. */
import { expect, type Browser, type Locator, type Page } from '@playwright/test';

import type { BackEnd } from './backend';
import { signedIn } from './signedIn';
import { rememberToasts } from './toasts';

/** Opens the app for another user, in a separate browser window. */
export async function openAs(browser: Browser, backEnd: BackEnd, user: number) {
  const storageState = await signedIn(backEnd, user);
  const context = await browser.newContext({ baseURL: backEnd.origin, storageState });
  await rememberToasts(context);
  const page = await context.newPage();
  await page.goto('/');
  return page;
}

export const choose = (page: Page, option: string) =>
  page.getByRole('button', { name: option, exact: true }).click();

/** Opens the form for a new recipe, livestream, question … */
export async function create(page: Page, what: string) {
  await page.getByTestId('bottom_tab_create').click();
  await page.getByTestId(`menu_create_${what}_btn`).click();
}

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

/** Holds something until its menu opens. */
export async function hold(page: Page, pressed: Locator) {
  await pressed.hover();
  await page.mouse.down();
  await expect(page.getByRole('menuitem').first()).toBeVisible();
  await page.mouse.up();
}

/** Scrolls the feed until something is loaded, and then to it. */
export async function scrollFeedTo(page: Page, wanted: Locator) {
  await expect(page.getByTestId('feed_row').first()).toBeVisible();
  await page.mouse.move(195, 400);
  await expect(async () => {
    if (!(await wanted.isVisible())) await page.mouse.wheel(0, 500);
    await expect(wanted).toBeVisible({ timeout: 200 });
  }).toPass();
  await wanted.scrollIntoViewIfNeeded();
  await expect(wanted).toBeInViewport();
}

export async function logOut(page: Page) {
  await page.getByTestId('bottom_tab_profile').click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByText('Edit Profile').click();
  await page.getByTestId('logout_btn').click();
  await page.getByTestId('popup_primary_btn').click();
}

export async function signIn(page: Page, backEnd: BackEnd, email: string) {
  await page.getByTestId('auth_email_input').fill(email);
  await page.getByTestId('auth_continue_btn').click();
  await enterCode(page, await backEnd.code(email));
  await expect(page.getByTestId('bottom_tab_home')).toBeVisible();
}

export async function enterCode(page: Page, code: string) {
  await expect(page.getByRole('textbox', { name: 'OTP code verification' })).toBeFocused();
  await page.keyboard.type(code);
  await page.getByTestId('auth_confirm_otp_btn').click();
}

/** In a room that is open. */
export async function say(page: Page, text: string) {
  await page.getByTestId('chat_input').fill(text);
  await page.getByTestId('chat_send_btn').click();
}

/** Enters the times of a new recipe, in minutes. */
export async function setTimes(page: Page, preparation: string, cooking: string) {
  await choose(page, 'Set Time');
  for (const [name, minutes] of [
    ['preptime', preparation],
    ['cookingtime', cooking],
  ] as const) {
    await page.getByTestId(name).click();
    const wheel = page.getByRole('radiogroup', { name: 'Minutes' });
    await wheel.getByText(minutes, { exact: true }).click();
    await expect(wheel.getByRole('radio', { name: minutes })).toBeChecked();
    await choose(page, 'Save');
    await expect(page.getByTestId(name)).toContainText(`${Number(minutes)}m`);
  }
  await page.getByTestId('back_btn').last().click();
}

/** The user switches to another tab, or comes back. */
export const setVisible = (page: Page, isVisible: boolean) =>
  page.evaluate(
    (value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isVisible ? 'visible' : 'hidden'
  );
