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

/** Requests carry no token from the call on; the promise tells when the stored one is gone too. */
export function deleteLoginToken() {
  unsetApiRequestToken();
  return credentialStore.remove(LOGIN_TOKEN_STORAGE_KEY);
}

/**
 * An iPhone keeps its keychain when the app is deleted. Where nothing else is stored, the app has just
 * been installed, and the token would sign in whoever had it before.
 */
export async function deleteTokenOfDeletedApp() {
  const isNewlyInstalled =
    localStorage.getAllKeys().length === 0 && (await getAsyncStorage(hasSeenLandingPage)) === null;
  // Noted first, for a start that is cut short. On a phone that nobody has unlocked since it was
  // switched on, the store is empty only because it can't be read: there the note isn't taken.
  if (isNewlyInstalled) setLocalStorage(localStorageKeys.hasTokenOfDeletedApp, true);
  if (!getLocalStorage(localStorageKeys.hasTokenOfDeletedApp, 'boolean')) return;
  await deleteLoginToken();
  removeLocalStorage(localStorageKeys.hasTokenOfDeletedApp);
}

/** Forgets what belongs to the signed-in user; drafts and flags already seen stay. */
const clearAsyncStorage = () => removeAsyncStorage(IS_HIDE_NOTIF_POPUP);

onSignOut('loginToken', async () => {
  await deleteLoginToken();
  await clearAsyncStorage();
});
