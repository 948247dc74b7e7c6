/*
 * Runs the login token through its two homes, the header of outgoing requests and the credential
 * store, and through the clean-up after a reinstall. The clean-up depends on what else is stored,
 * so the tests shape that storage before each call.
 */
import type { AxiosAdapter } from 'axios';

import { http, setApiRequestToken } from '@/models/http';

import { credentialStore } from '@/platform/credentialStore';
import { localStorage, setLocalStorage } from '@/utils/storage';

import {
  deleteLoginToken,
  deleteTokenOfDeletedApp,
  getLoginToken,
  saveLoginToken,
} from './loginToken';

/**
 * Replaces the network: the body is the request's own Authorization header, or null without one.
 */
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

  // Not awaited yet, because the header must be gone before the stored token is.
  const deleted = deleteLoginToken();
  expect(await sentHeader()).toBeNull();
  await deleted;
  expect(await getLoginToken()).toBeNull();
});

test('the token of a deleted app is removed, even if the first start was interrupted', async () => {
  await saveLoginToken('of a deleted app');
  jest.spyOn(credentialStore, 'remove').mockRejectedValueOnce(new Error('Cut short'));
  await expect(deleteTokenOfDeletedApp()).rejects.toThrow('Cut short');
  // Storage is no longer empty, so only the mark left by the interrupted try can cause the
  // deletion.
  setLocalStorage('country', 'SG');
  await deleteTokenOfDeletedApp();
  expect(await getLoginToken()).toBeNull();

  await saveLoginToken('new');
  await deleteTokenOfDeletedApp();
  expect(await getLoginToken()).toBe('new');
});

test('a store that can not be read yet signs nobody out', async () => {
  await saveLoginToken('own');
  // This looks like a new installation, but the mark can't be written, so nothing is deleted.
  jest.spyOn(localStorage, 'getAllKeys').mockReturnValue([]);
  jest.spyOn(localStorage, 'set').mockImplementation(() => {
    throw new Error('Not unlocked since the phone was switched on');
  });
  await deleteTokenOfDeletedApp();
  expect(await getLoginToken()).toBe('own');
});
