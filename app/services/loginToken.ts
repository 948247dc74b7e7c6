import {
  hasSeenLandingPage,
  IS_HIDE_NOTIF_POPUP,
  localStorageKeys,
  LOGIN_TOKEN_STORAGE_KEY,
} from '@/config/storageKeys';
import { unsetApiRequestToken } from '@/models/http';
import { credentialStore } from '@/platform/credentialStore';
import {
  getAsyncStorage,
  getLocalStorage,
  localStorage,
  removeAsyncStorage,
  removeLocalStorage,
  setLocalStorage,
} from '@/utils/storage';

import { onSignOut } from './session';

export const saveLoginToken = (token: string) =>
  credentialStore.set(LOGIN_TOKEN_STORAGE_KEY, token);

export const getLoginToken = () => credentialStore.get(LOGIN_TOKEN_STORAGE_KEY);

/** Requests have no token from now on. Resolves when the stored one is deleted, too. */
export function deleteLoginToken() {
  unsetApiRequestToken();
  return credentialStore.remove(LOGIN_TOKEN_STORAGE_KEY);
}

/**
 * iPhones keep the keychain when the app is deleted. If nothing else is stored, the app is newly
 * installed, and the old token would sign in whoever used it before.
 */
export async function deleteTokenOfDeletedApp() {
  const isNewlyInstalled =
    localStorage.getAllKeys().length === 0 && (await getAsyncStorage(hasSeenLandingPage)) === null;
  // Written first, in case the app is closed before the token is deleted. On a phone that hasn't
  // been unlocked since it was switched on the store only looks empty: there this write fails, and
  // the token stays.
  if (isNewlyInstalled) setLocalStorage(localStorageKeys.hasTokenOfDeletedApp, true);
  if (!getLocalStorage(localStorageKeys.hasTokenOfDeletedApp, 'boolean')) return;
  await deleteLoginToken();
  removeLocalStorage(localStorageKeys.hasTokenOfDeletedApp);
}

/** Deletes what belongs to the signed-in user. Drafts stay, and so do hints that were seen. */
const clearAsyncStorage = () => removeAsyncStorage(IS_HIDE_NOTIF_POPUP);

onSignOut('loginToken', async () => {
  await deleteLoginToken();
  await clearAsyncStorage();
});
