import type { credentialStore as onPhones } from './credentialStore';

/** A browser has no protected store for pages: its local storage stands in. */
export const credentialStore: typeof onPhones = {
  get: async (key) => window.localStorage.getItem(key),
  set: async (key, value) => window.localStorage.setItem(key, value),
  remove: async (key) => window.localStorage.removeItem(key),
};
