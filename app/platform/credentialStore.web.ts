import { LOGIN_TOKEN_STORAGE_KEY } from '@/config/storageKeys';

import type { credentialStore as onPhones } from './credentialStore';

/** Browsers have no encrypted store for pages, so this uses local storage. */
export const credentialStore: typeof onPhones = {
  get: async (key) => window.localStorage.getItem(key),
  set: async (key, value) => window.localStorage.setItem(key, value),
  remove: async (key) => window.localStorage.removeItem(key),
};

// All tabs share one sign-in: signing in or out in one reloads the others.
window.addEventListener('storage', ({ key }) => {
  if (key === LOGIN_TOKEN_STORAGE_KEY) window.location.reload();
});
