import { levers } from '@/testing/backEnd';

import { failedReply, http, isRequestFailure } from './http';

beforeEach(() => jest.spyOn(console, 'error').mockImplementation()); // the browser's own words

const failure = (path: string) => http.get(path).catch((error: unknown) => error);

test('a page in place of data is as good as no reply', async () => {
  const error = await failure('web/faq');
  expect(isRequestFailure(error)).toBe(true);
  expect(failedReply(error)).toBeUndefined();
});

test('a request that nobody answers ends', async () => {
  await levers.post('faults', { path: 'meal/search', match: { query: 'slow' }, hold: true });
  http.defaults.timeout = Number(http.defaults.timeout) / 100;
  const error = await failure('meal/search?query=slow');
  expect(isRequestFailure(error)).toBe(true);
  expect(failedReply(error)).toBeUndefined();
});
