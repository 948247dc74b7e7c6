import { openInAppBrowser } from '@/platform/inAppBrowser';
import { openUrl } from '@/platform/openUrl';

import { inappOpenUrl } from './inappOpenUrl';

jest.mock('@/platform/inAppBrowser', () => ({
  hasInAppBrowser: async () => true,
  openInAppBrowser: jest.fn(async () => {}),
}));
jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn(async () => {}) }));

test('opens web pages and nothing else that somebody may have written', async () => {
  for (const url of ['javascript:alert(1)', 'intent://pay', 'tel:911', 'http:x', 'file:///etc']) {
    inappOpenUrl(url);
  }
  await new Promise<void>((onDone) => inappOpenUrl(' HTTPS://example.com ', onDone));
  expect(jest.mocked(openInAppBrowser).mock.calls.map(([url]) => url)).toEqual([
    'HTTPS://example.com',
  ]);
  expect(openUrl).not.toHaveBeenCalled();
});
