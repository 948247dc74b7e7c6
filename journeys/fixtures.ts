/**
 * What every journey starts from: the app in a browser of phone size, served by a back end of its
 * own with fresh sample data.
 */
import { test as base } from '@playwright/test';

import { startBackend } from '../local-backend/server';
import { backEndAt, type BackEnd } from './backend';
import { signedIn } from './signedIn';
import { rememberToasts } from './toasts';

export { expect } from '@playwright/test';

interface EachTest {
  /** Who is signed in when the app opens: `test.use({ user: 1 })`. */
  user: number | null;
  /** Whether that user knows the bubble above the Experiences button, which takes the first tap. */
  knowsExperiences: boolean;
  backEnd: BackEnd;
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
