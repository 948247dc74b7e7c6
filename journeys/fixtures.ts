/**
 * Each journey starts with the app in a browser of phone size, and a back end with fresh sample
 * data.
 */
import { expect, test as base } from '@playwright/test';

import { startBackend } from '../local-backend/server';
import { backEndAt, type BackEnd } from './backend';
import { signedIn } from './signedIn';
import { rememberToasts } from './toasts';

export { expect } from '@playwright/test';

interface EachTest {
  /** Who is signed in when the app opens: `test.use({ user: 1 })`. */
  user: number | null;
  /**
   * Whether the user has seen the tooltip above the Experiences button, which takes the first tap.
   */
  knowsExperiences: boolean;
  backEnd: BackEnd;
  /**
   * Errors that the app reports fail the journey, unless the test has named their tag or text:
   * `provokes('@signIn')`.
   */
  provokes: (...errors: string[]) => void;
  /** Closes the windows of other users: they would act in the next test. */
  otherWindows: undefined;
}

interface EachWorker {
  origin: string;
}

export const test = base.extend<EachTest, EachWorker>({
  origin: [
    async ({ browserName: _ }, provide) => {
      const { origin, close } = await startBackend({
        port: 0,
        web: process.env['WEB_DIR'],
        quiet: true,
      });
      await provide(origin);
      await close();
    },
    { scope: 'worker' },
  ],

  backEnd: async ({ origin }, provide) => {
    const backEnd = backEndAt(origin);
    await backEnd.reset();
    await provide(backEnd);
  },

  provokes: [
    async ({ backEnd }, provide) => {
      const provoked: string[] = [];
      await provide((...errors) => void provoked.push(...errors));
      const isFault = (report: object) =>
        !provoked.some((error) => JSON.stringify(report).includes(error));
      const reports = await backEnd.did('crash');
      expect(reports.filter(isFault), 'errors that the app reported').toEqual([]);
    },
    { auto: true },
  ],

  otherWindows: [
    async ({ browser, provokes: _ }, provide) => {
      await provide(undefined);
      for (const context of browser.contexts()) await context.close();
    },
    { auto: true },
  ],

  baseURL: ({ origin }, provide) => provide(origin),

  user: [null, { option: true }],
  knowsExperiences: [true, { option: true }],

  storageState: async ({ backEnd, user, knowsExperiences }, provide) =>
    provide(user === null ? undefined : await signedIn(backEnd, user, knowsExperiences)),

  context: async ({ context }, provide) => {
    await rememberToasts(context);
    await provide(context);
  },
});
