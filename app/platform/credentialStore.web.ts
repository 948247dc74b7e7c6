import { LOGIN_TOKEN_STORAGE_KEY } from '@/config/storageKeys';

import type { credentialStore as onPhones } from './credentialStore';

/** A browser has no protected store for pages: its local storage stands in. */
export const credentialStore: typeof onPhones = {
  get: async (key) => window.localStorage.getItem(key),
  set: async (key, value) => window.localStorage.setItem(key, value),
  remove: async (key) => window.localStorage.removeItem(key),
};

// All tabs of a browser are one phone: who signs out or in at one does so at the others.
window.addEventListener('storage', ({ key }) => {
  if (key === LOGIN_TOKEN_STORAGE_KEY) window.location.reload();
});
