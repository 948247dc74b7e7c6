/** The measurements, each as a user would notice it. */
import type { Browser, Locator, Page } from '@playwright/test';
import { setTimeout as wait } from 'node:timers/promises';

import { IS_HIDE_NOTIF_POPUP } from '../../app/config/storageKeys';
import type { MessageContent, MessageTag, Recipe } from '../../app/models/records';
import type { BackEnd } from '../../journeys/backend';
import { signedIn } from '../../journeys/signedIn';
import { ownMemory } from './ownMemory';
import { nothing, painted, withPhone, type Memory, type Phone } from './phone';

async function open({ page }: Phone, origin: string) {
  await page.goto(origin, { waitUntil: 'commit' });
  // The tabs are there, and nothing on the page is still loading.
  return painted(page, ':root:not(:has([role=progressbar])) [role=tab]');
}

/** Opens the app and waits until it has stored and preloaded what it needs. */
export async function openAndRest(phone: Phone, origin: string) {
  await open(phone, origin);
  await wait(5000);
}

/** The storage of a phone on which this user has opened the app before. */
export const memoryOf = async (browser: Browser, backEnd: BackEnd, user: number) =>
  withPhone(browser, await signedIn(backEnd, user), async (phone) => {
    await openAndRest(phone, backEnd.origin);
    return phone.page.context().storageState();
  });

/** The time to the first screen, and the bytes of JavaScript loaded until then. */
export const launch = (browser: Browser, origin: string, memory: Memory = nothing) =>
  withPhone(browser, memory, async (phone) => {
    const time = await open(phone, origin);
    const script = await phone.page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .filter((entry) => entry instanceof PerformanceResourceTiming)
        .filter(({ initiatorType }) => initiatorType === 'script')
        .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0)
    );
    return { time, script };
  });

export const followLink = ({ origin, openLink }: BackEnd, path: string) =>
  openLink(1, `${origin}/l/to/${encodeURIComponent(path)}`);

/** The time at which the next tap ends. */
const tapOf = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((tell) =>
        addEventListener('pointerup', ({ timeStamp }) => tell(timeStamp), { once: true })
      )
  );

/**
 * The times from the tap on a recipe's card to its rendered page, and the memory that 30 more take.
 */
export const tapRecipes = (browser: Browser, backEnd: BackEnd, memory: Memory) =>
  withPhone(browser, memory, async (phone) => {
    const { page, devtools } = phone;
    const suggested = await (await backEnd.as(1)).get<Recipe[]>('recipe/recommended');
    await openAndRest(phone, backEnd.origin);
    await followLink(backEnd, 'Recipe/5');
    await painted(page, '[role=button]', suggested[0]?.recipename);

    async function tapAll() {
      const times: number[] = [];
      for (const { recipename: name } of suggested.slice(0, 6)) {
        const tapped = tapOf(page);
        const drawn = painted(page, '[role=heading]', name);
        await page.getByRole('button', { name, exact: true }).last().tap();
        times.push((await drawn) - (await tapped));
        await wait(500);
        await page.getByTestId('back_btn').last().tap();
        await wait(500);
      }
      return times;
    }
    async function tapMore() {
      for (let round = 0; round < 5; round += 1) await tapAll();
    }

    const first = await tapAll();
    const again = await tapAll();
    await tapMore();
    const before = await ownMemory(devtools);
    await tapMore();
    return { first, again, growth: (await ownMemory(devtools)) - before };
  });

/** Scrolls a list to its end, and returns how long each frame took. */
export const fling = (list: Locator, speed: number) =>
  list.evaluate(async (element, pace) => {
    const frames: number[] = [];
    let last = await new Promise<number>(requestAnimationFrame);
    for (let position = -1; position !== element.scrollTop;) {
      position = element.scrollTop;
      const now = await new Promise<number>(requestAnimationFrame);
      frames.push(now - last);
      element.scrollTop += pace * (now - last);
      last = now;
    }
    return frames;
  }, speed);

/** The shares of frames over 32 ms while a loaded list is flung up, down and up again. */
async function flingAround(list: Locator) {
  const shares: number[] = [];
  for (const speed of [-3, 3, -3]) {
    await wait(1000);
    const frames = await fling(list, speed); // px a ms: a hasty thumb
    shares.push(frames.filter((length) => length > 32).length / frames.length);
  }
  return shares;
}

/** Writes comments on a recipe as other users. */
export async function discuss(backEnd: BackEnd, recipe_id: number, count: number) {
  const people = await Promise.all([2, 3, 4, 6, 7].map(backEnd.as));
  for (let n = 1; n <= count; n += 1) {
    const comment = `No. ${n}: @Kirana#11 liked it best with +Rendang#55, and so did everybody else.`;
    await people[n % people.length]?.post('recipe-comment/create', { recipe_id, comment });
  }
}

const RECIPE = 24; // nobody has said anything about it yet

export const flingComments = (browser: Browser, backEnd: BackEnd, memory: Memory) =>
  withPhone(browser, memory, async (phone) => {
    await discuss(backEnd, RECIPE, 500);
    await openAndRest(phone, backEnd.origin);
    await followLink(backEnd, `Recipe Comments/${RECIPE}`);
    const list = phone.page.getByTestId('comments');
    while ((await phone.page.getByText('No. 500:').count()) === 0) await fling(list, 4);
    return flingAround(list);
  });

/**
 * The times from the tap that opens the feed again to its rows, and the shares of long frames with
 * all of its posts loaded.
 */
export const openAndFlingFeed = (browser: Browser, backEnd: BackEnd, memory: Memory) =>
  withPhone(browser, memory, async (phone) => {
    const { page } = phone;
    const list = page.getByTestId('feed');
    await openAndRest(phone, backEnd.origin);
    const times: number[] = [];
    for (let n = 0; n < 6; n += 1) {
      const tapped = tapOf(page);
      const drawn = painted(page, '[data-testid=feed_row]');
      await page.getByText('Feed', { exact: true }).last().tap();
      times.push((await drawn) - (await tapped));
      await wait(1000);
      if (n < 5) await page.getByTestId('back_btn').last().tap();
      await wait(500);
    }
    for (let before = -1, height = 0; height !== before;) {
      before = height;
      await fling(list, 2);
      await wait(1500);
      height = await list.evaluate(({ scrollHeight }) => scrollHeight);
    }
    return { times: times.slice(1), long: await flingAround(list) };
  });

const ROOM = 46; // has no messages yet

/** Mostly texts, and every third message one of the other kinds in turn. */
function messageNo(n: number, { origin }: BackEnd): MessageContent {
  const file = (name: string) => `${origin}/files/uploads/${name}` as const;
  const others: MessageContent[] = [
    { type: 'image', meta: { caption: '', url: file('rendang-pot.jpg') }, tags: [] },
    { type: 'recipe', meta: { id: String((n % 50) + 1), caption: '' } },
    { type: 'video', meta: { caption: `No. ${n}`, url: file('wok.mp4') }, tags: [] },
    { type: 'cookingStory', meta: { id: String((n % 20) + 1), caption: '' } },
    { type: 'event', meta: { id: '1', caption: '' } },
    { type: 'challenge', meta: { id: '1', caption: '' } },
    { type: 'liveStream', meta: { id: '6', caption: '' } },
  ];
  const other = n % 3 === 0 && others[(n / 3) % others.length];
  const recipe = { id: '5a1e0c77b2d4', type: 'recipe', meta: { id: '55', caption: 'Rendang' } };
  const caption = `No. ${n}: for tonight I would take <##>${recipe.id}<##>, and so would everybody else.`;
  return other || { type: 'text', meta: { caption }, tags: [recipe as MessageTag] };
}

/**
 * A room with 500 messages: the times from the tap on its row to them, the shares of long frames
 * with all of them, and the times from a typed letter to the frame that shows it.
 */
export const openAndFlingRoom = (browser: Browser, backEnd: BackEnd, memory: Memory) =>
  withPhone(browser, memory, async (phone) => {
    const { page } = phone;
    const people = await Promise.all([1, 16, 17].map(backEnd.as));
    for (let n = 1; n <= 500; n += 1) {
      const message = { roomId: String(ROOM), contents: [messageNo(n, backEnd)] };
      await people[(n >> 1) % people.length]?.post('v1/gc/rooms/messages', message);
    }
    // Nobody is to ask for notifications on the way back.
    await page.addInitScript((name) => localStorage.setItem(name, 'true'), IS_HIDE_NOTIF_POPUP);
    await openAndRest(phone, backEnd.origin);
    const times: number[] = [];
    for (let n = 0; n < 6; n += 1) {
      const tapped = tapOf(page);
      // The room from the last time is still mounted, but hidden.
      const drawn = painted(page, '[data-testid=message]:not([aria-hidden=true] *)', 'No. 500:');
      await page.getByText('Empty Fridge, Full Heart').first().tap();
      times.push((await drawn) - (await tapped));
      await wait(1000);
      if (n < 5) await page.getByRole('button', { name: 'Back' }).last().tap();
      await wait(500);
    }
    const list = page.getByTestId('messages');
    while ((await page.getByText('No. 1:').count()) === 0) await fling(list, 4);
    const long = await flingAround(list);

    const input = page.getByTestId('chat_input');
    await input.tap();
    const letters: number[] = [];
    for (const letter of 'Rendang,as-always') {
      const shown = drawnLetter(page);
      await input.press(letter);
      letters.push(await shown);
    }
    return { times: times.slice(1), long, letters };
  });

/** The time from the next typed letter to the end of the frame that shows it. */
const drawnLetter = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((tell) =>
        addEventListener(
          'input',
          ({ timeStamp }) =>
            requestAnimationFrame(() => setTimeout(() => tell(performance.now() - timeStamp))),
          { once: true }
        )
      )
  );

const TYPING_PAUSE = 500; // ms that the search waits for another letter

/** The times from a word's last letter to the results, without that pause. */
export const findRecipes = (browser: Browser, backEnd: BackEnd, memory: Memory) =>
  withPhone(browser, memory, async (phone) => {
    const { page } = phone;
    await openAndRest(phone, backEnd.origin);
    await page.getByTestId('bottom_tab_experiences').tap();
    await page.getByRole('button', { name: 'Search Vemora' }).tap();
    const input = page.getByTestId('search_input');
    const times: number[] = [];
    for (const name of ['Laksa', 'Rendang', 'Brownies', 'Nasi Goreng', 'Satay']) {
      await input.fill(name.slice(0, -1));
      await input.press('End');
      const drawn = painted(page, '[data-testid=recipe_found]', name);
      const typed = page.evaluate(
        () =>
          new Promise<number>((tell) =>
            addEventListener('input', ({ timeStamp }) => tell(timeStamp), { once: true })
          )
      );
      await input.press(name.slice(-1));
      times.push((await drawn) - (await typed) - TYPING_PAUSE);
      await wait(500);
    }
    return times;
  });

/** The shares of long frames on the cook tab, once all of it is loaded. */
export const flingCookTab = (browser: Browser, backEnd: BackEnd, memory: Memory) =>
  withPhone(browser, memory, async (phone) => {
    await openAndRest(phone, backEnd.origin);
    await phone.page.getByTestId('bottom_tab_cook').tap();
    const page = phone.page.getByTestId('cook_page');
    await phone.page.getByText('Brands', { exact: true }).waitFor();
    await fling(page, 2);
    return flingAround(page);
  });
