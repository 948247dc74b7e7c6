/*
 * Checks which addresses may be opened and that a double tap counts once, with both ways of
 * opening replaced by mocks.
 */
import { SECOND_TAP } from '@/config/constants';
import { openInAppBrowser } from '@/platform/inAppBrowser';
import { openUrl } from '@/platform/openUrl';

import { inappOpenUrl, openPage } from './inappOpenUrl';

jest.mock('@/platform/inAppBrowser', () => ({
  hasInAppBrowser: async () => true,
  openInAppBrowser: jest.fn(async () => {}),
}));
jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn(async () => {}) }));

test('opens web pages and nothing else that somebody may have written', async () => {
  for (const url of ['javascript:alert(1)', 'intent://pay', 'tel:911', 'http:x', 'file:///etc']) {
    inappOpenUrl(url);
  }
  // `onDone` runs only after a page has opened, so this wait fails the test if the good address is
  // refused.
  await new Promise<void>((onDone) => inappOpenUrl(' HTTPS://example.com ', onDone));
  expect(jest.mocked(openInAppBrowser).mock.calls.map(([url]) => url)).toEqual([
    'HTTPS://example.com',
  ]);
  expect(openUrl).not.toHaveBeenCalled();
});

test('two quick taps open a page once', async () => {
  // Calls from the test before would be counted too.
  jest.mocked(openInAppBrowser).mockClear();
  // The clock stands still, so both taps fall in the same instant until it is moved on by
  // `SECOND_TAP`.
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  await Promise.all([openPage('https://example.com'), openPage('https://example.com')]);
  expect(openInAppBrowser).toHaveBeenCalledTimes(1);
  now.mockReturnValue(1_000_000 + SECOND_TAP);
  await openPage('https://example.com');
  expect(openInAppBrowser).toHaveBeenCalledTimes(2);
});
