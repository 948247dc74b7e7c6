import { localStorageKeys, LOGIN_TOKEN_STORAGE_KEY } from '../app/config/storageKeys';
import type { BackEnd } from './backend';

/**
 * The browser storage of a signed-in user. Without `knowsExperiences` a tooltip takes the first
 * tap.
 */
export async function signedIn(backEnd: BackEnd, user: number, knowsExperiences = true) {
  const localStorage = [
    { name: LOGIN_TOKEN_STORAGE_KEY, value: await backEnd.tokenOf(user) },
    {
      name: `mmkv.default\\${localStorageKeys.hasSeenExperiencesTooltip}`,
      value: String(knowsExperiences),
    },
  ];
  return { cookies: [], origins: [{ origin: backEnd.origin, localStorage }] };
}
