import { defineConfig } from '@playwright/test';

import { chromiumPath } from './scripts/chromium';

export default defineConfig({
  testDir: 'journeys',
  globalSetup: './journeys/prepare.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  retries: process.env.CI ? 1 : 0, // a test that fails only the first time is reported as flaky
  timeout: 120_000, // the machine is busy during `npm test`
  expect: { timeout: 20_000 },
  reporter: 'list',
  projects: [
    { name: 'browser', testIgnore: 'journeys/phones/**' },
    { name: 'phones', testMatch: 'journeys/phones/bundles.setup.ts' },
    { name: 'ios', testMatch: 'journeys/phones/*.spec.ts', dependencies: ['phones'] },
    { name: 'android', testMatch: 'journeys/phones/*.spec.ts', dependencies: ['phones'] },
  ],
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    timezoneId: 'Asia/Singapore',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: chromiumPath(),
      ignoreDefaultArgs: ['--hide-scrollbars'], // as users see them
      // A fake camera and microphone for livestreams.
      args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    },
  },
});
