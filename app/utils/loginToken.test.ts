/*
 * Sends requests through the `http` client with an adapter in place of the network, and looks at
 * the `Authorization` header that arrives there. A second test reads countries and languages.
 */
import type { AxiosAdapter } from 'axios';

import { http, setApiRequestToken } from '@/models/http';

import { getCountryFromPhoneNumber, getLanguage } from './country';
import { deleteLoginToken, getLoginToken, saveLoginToken } from './loginToken';

const answer: AxiosAdapter = async (config) => ({
  config,
  data: config.headers.get('Authorization') ?? null,
  status: 200,
  statusText: 'OK',
  headers: {},
});
const sentHeader = async () => (await http.get<unknown>('', { adapter: answer })).data;

test('requests carry the last token, and none after it is deleted', async () => {
  await saveLoginToken('first');
  setApiRequestToken('first');
  setApiRequestToken('second');
  expect(await sentHeader()).toBe('Bearer second');

  // Not awaited yet: the next request must already go without the token, while the deletion may
  // still be running.
  const deleted = deleteLoginToken();
  expect(await sentHeader()).toBeNull();
  await deleted;
  expect(await getLoginToken()).toBeNull();
});

test('country and language', () => {
  expect(['ID', 'id', 'SG', '', undefined].map((country) => getLanguage(country))).toEqual([
    'id',
    'id',
    'en',
    'en',
    'en',
  ]);
  const split = (number: string) => {
    const { country, suffix } = getCountryFromPhoneNumber(number);
    return [country?.value, suffix];
  };
  expect(split('+62-81-2')).toEqual(['ID', '812']);
  expect(split('6591234567')).toEqual(['SG', '91234567']);
  // No country is found for "081", so the number comes back whole.
  expect(split('081')).toEqual([undefined, '081']);
});
