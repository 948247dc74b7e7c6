/*
 * Times the web app in a browser and prints the numbers: launches beside an empty page, taps on
 * recipe cards, memory over many taps, and frame gaps while a long comment list is flung. A first
 * visit signs in and leaves a storage state, from which the later visits to the app start. The
 * fling part comes last, so the comments it adds don't affect the other parts.
 */
import { chromium } from '@playwright/test';
import { startBackend } from '../../local-backend/server';
import { backEndAt } from '../../journeys/backend';
import { chromiumPath } from '../chromium';
import { LOGIN_TOKEN_STORAGE_KEY, localStorageKeys } from '../../app/config/storageKeys';
import { painted, takePhone } from './phone';
import { setTimeout as wait } from 'node:timers/promises';
import { loadavg } from 'node:os';

/**
 * Sorts a copy, so the caller's list keeps its order for printing. Seven values give index 3, the
 * middle; an even count gives the upper of the two middle values.
 */
const med = (n: number[]) => [...n].sort((a, b) => a - b)[n.length >> 1]!;
/**
 * Matched as substrings. ONLY=mem also runs the timed taps, because the memory part needs their
 * page and their tap function.
 */
const only = process.env.ONLY ?? 'launch,tap,fling,mem';
void (async () => {
  const app = await startBackend({ port: 0, web: process.argv[2] ?? 'dist/web', quiet: true });
  const empty = await startBackend({ port: 0, web: '/tmp/bench/empty', quiet: true });
  const be = backEndAt(app.origin);
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  try {
  const token = await be.tokenOf(1);
  const first = await takePhone(browser, { cookies: [], origins: [{ origin: app.origin, localStorage: [{ name: LOGIN_TOKEN_STORAGE_KEY, value: token }, { name: `mmkv.default\\${localStorageKeys.hasSeenExperiencesTooltip}`, value: 'true' }] }] });
  await first.page.goto(app.origin);
  await painted(first.page, '[role=tab]', 'Home');
  await wait(4000);
  const state = await first.page.context().storageState();
  await first.page.context().close();
  console.log('load', loadavg());
  const launch = async (origin: string, sel: string, text: string, st?: any) => {
    const { page } = await takePhone(browser, st);
    // Returns once the navigation commits, so painted can start polling early. The time it returns
    // counts from the start of this navigation, so no start time is needed.
    await page.goto(origin, { waitUntil: 'commit' });
    const t = await painted(page, sel, text);
    const js = await page.evaluate(() => (performance.getEntriesByType('resource') as PerformanceResourceTiming[]).filter((e) => e.initiatorType === 'script').reduce((s, e) => s + e.decodedBodySize, 0));
    await page.context().close();
    return { t, js };
  };
  if (only.includes('launch')) {
    const a: number[] = [], e: number[] = [];
    for (let i = 0; i < 7; i++) {
      // The selector matches no tab while a progressbar is in the document, so the time includes
      // that loading. App and empty page take turns, so a slow spell of the machine affects both.
      const x = await launch(app.origin, ':root:not(:has([role=progressbar])) [role=tab]', 'Home', state); a.push(x.t);
      const y = await launch(empty.origin, '[role=heading]', 'Empty'); e.push(y.t);
      if (!i) console.log('js', x.js, y.js);
    }
    console.log('launch', a.map(Math.round).join(' '), '| empty', e.map(Math.round).join(' '), '| ratio', (med(a) / med(e)).toFixed(2), med(a) | 0, med(e) | 0);
  }
  if (/tap|mem/.test(only)) {
    const names = (await (await be.as(1)).get<{ recipename: string }[]>('recipe/recommended?dietaries[]=1')).map((r) => r.recipename);
    console.log(names);
    const { page, devtools } = await takePhone(browser, state);
    page.on('pageerror', (e) => console.log('ERR', e.message));
    await page.goto(app.origin);
    await painted(page, '[role=tab]', 'Home');
    await wait(4000);
    await be.openLink(1, `${app.origin}/l/to/Recipe%2F12`);
    await painted(page, '[role=heading]', 'You Might Also Like');
    await wait(1500);
    const tap = async (name: string, look = 800) => {
      const card = page.getByRole('button', { name, exact: true }).last();
      await card.scrollIntoViewIfNeeded();
      // Marks the time of the event itself, not of this handler, so a delay behind other work
      // counts too. With a mark at 5000 and the heading painted at 5180, tap returns 180.
      await page.evaluate(() => addEventListener('pointerup', (e) => performance.mark('tap', { startTime: e.timeStamp }), { once: true, capture: true }));
      await card.tap();
      const t = await painted(page, '[role=heading]', name);
      const start = await page.evaluate(() => performance.getEntriesByName('tap').at(-1)!.startTime);
      await wait(look);
      await page.getByTestId('back_btn').last().tap();
      await wait(look);
      return t - start;
    };
    const un: number[] = [], ca: number[] = [];
    // The order matters: the second round repeats the names of the first, so it can use whatever
    // the app kept from them.
    for (const n of names) un.push(await tap(n));
    for (const n of names) ca.push(await tap(n));
    console.log('tap uncached', un.map(Math.round).join(' '), med(un) | 0, '| cached', ca.map(Math.round).join(' '), med(ca) | 0);
    if (only.includes('mem')) {
      // Collects garbage first, so that usedSize leaves out what is no longer reachable. 12340000
      // bytes print as 12.34.
      const mem = async () => { await wait(1500); await devtools.send('HeapProfiler.collectGarbage'); const h = await devtools.send('Runtime.getHeapUsage'); const d = await devtools.send('Memory.getDOMCounters'); return [(h.usedSize / 1e6).toFixed(2), JSON.stringify(d)]; };
      console.log('mem', await mem());
      for (let k = 0; k < 3; k++) { for (let i = 0; i < 30; i++) await tap(names[i % names.length]!, 200); console.log('mem', await mem()); }
    }
    await page.context().close();
  }
  if (only.includes('fling')) {
    const texts = await fetch(app.origin + '/_test/data/recipe-comment').then((r) => r.json()) as any[];
    for (let i = 0; i < 500; i++) { const { id, ...one } = texts[i % texts.length]; await fetch(app.origin + '/_test/data/recipe-comment', { method: 'POST', body: JSON.stringify({ ...one, recipe_id: 24 }) }); }
    const { page, devtools } = await takePhone(browser, state);
    await page.goto(app.origin);
    await painted(page, '[role=tab]', 'Home');
    await wait(3500);
    await be.openLink(1, `${app.origin}/l/to/Recipe%20Comments%2F24`);
    await page.getByTestId('comments').waitFor();
    await wait(1500);
    const pos = () => page.getByTestId('comments').evaluate((e) => [e.scrollTop | 0, e.scrollHeight, e.clientHeight]);
    // The loop goes on only while window.f is its own array, so stop or a new record ends it.
    const record = () => page.evaluate(`(() => { const f = []; window.f = f; let last = performance.now(); const next = (t) => { f.push(t - last); last = t; if (window.f === f) requestAnimationFrame(next); }; requestAnimationFrame(next); })()`);
    // Drops the first gap, which runs from the call of record to a frame, not from frame to frame.
    const stop = () => page.evaluate(`(() => { const f = window.f; window.f = null; return f.slice(1); })()`) as Promise<number[]>;
    for (const dir of [-1, 1, -1, 1]) {
      await record(); const t0 = Date.now();
      for (let i = 0; i < 40; i++) {
        await devtools.send('Input.synthesizeScrollGesture', { x: 195, y: dir < 0 ? 600 : 250, yDistance: dir * 400, speed: 3000, gestureSourceType: 'touch', preventFling: false });
        const [top, h, c] = await pos() as [number, number, number];
        // At an end it waits and measures again: if the list has grown meanwhile, the swipes go
        // on. Scrolling down with h 9000 and c 700, a top of 8298 counts as the end.
        if (dir < 0 ? top + c >= h - 2 : top <= 0) { await wait(600); const [t2, h2] = await pos() as any; if (h2 === h) break; }
      }
      const f = await stop();
      // At 60 Hz frames come 16.7 ms apart, so one missed frame makes a gap of 33.3 ms and is
      // counted. 6 of 240 print as 2.5%.
      console.log('fling', dir, 'pos', await pos(), Date.now() - t0, 'ms frames', f.length, '>32:', f.filter((x) => x > 32).length, (100 * f.filter((x) => x > 32).length / f.length).toFixed(1) + '%', 'max', Math.round(Math.max(...f)));
    }
    await page.context().close();
  }
  } catch (e) { console.log(e); }
  console.log('load', loadavg());
  await browser.close(); await app.close(); await empty.close();
})();
