/*
 * Checks that a reply which can't be parsed and a request which times out both count as
 * `unanswered`.
 */
import { levers } from '@/testing/backEnd';

import { failureOf, http } from './http';

beforeEach(() => jest.spyOn(console, 'error').mockImplementation()); // browsers log failed requests

const failure = (path: string) => http.get(path).catch((error: unknown) => error);

test('a page in place of data is as good as no reply', async () => {
  // Even if the parse error carries a 2xx reply, `failedReply` discards it, so the status falls
  // back to 500.
  expect(failureOf(await failure('web/faq'))).toBe('unanswered');
});

test('a request that nobody answers ends', async () => {
  // The held request ends through the timeout, cut below from 30,000 to 300 ms.
  await levers.post('faults', { path: 'meal/search', match: { query: 'slow' }, hold: true });
  http.defaults.timeout = Number(http.defaults.timeout) / 100;
  expect(failureOf(await failure('meal/search?query=slow'))).toBe('unanswered');
});
