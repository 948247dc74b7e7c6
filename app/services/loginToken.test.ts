import type { AxiosAdapter } from 'axios';

import { http, setApiRequestToken } from '@/models/http';

import { deleteLoginToken, getLoginToken, saveLoginToken } from './loginToken';

const answer: AxiosAdapter = async (config) => ({
  config,
  data: JSON.stringify(config.headers.get('Authorization') ?? null),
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

  const deleted = deleteLoginToken();
  expect(await sentHeader()).toBeNull();
  await deleted;
  expect(await getLoginToken()).toBeNull();
});
