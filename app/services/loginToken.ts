import { IS_HIDE_NOTIF_POPUP, LOGIN_TOKEN_STORAGE_KEY } from '@/config/storageKeys';
import { unsetApiRequestToken } from '@/models/http';
import { credentialStore } from '@/platform/credentialStore';
import { removeAsyncStorage } from '@/utils/storage';

import { onSignOut } from './session';

export const saveLoginToken = (token: string) =>
  credentialStore.set(LOGIN_TOKEN_STORAGE_KEY, token);

export const getLoginToken = () => credentialStore.get(LOGIN_TOKEN_STORAGE_KEY);

/** Requests carry no token from the call on; the promise tells when the stored one is gone too. */
export function deleteLoginToken() {
  unsetApiRequestToken();
  return credentialStore.remove(LOGIN_TOKEN_STORAGE_KEY);
}

/** Forgets what belongs to the signed-in user; drafts and flags already seen stay. */
const clearAsyncStorage = () => removeAsyncStorage(IS_HIDE_NOTIF_POPUP);

onSignOut('loginToken', async () => {
  await deleteLoginToken();
  await clearAsyncStorage();
});
