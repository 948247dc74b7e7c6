import { asynchronousStore, synchronousStore } from '@/platform/keyValueStores';

export const getAsyncStorage = (key: string) => asynchronousStore.getItem(key);
export const setAsyncStorage = (key: string, value: string) =>
  asynchronousStore.setItem(key, value);
/** All of them or, should the app end meanwhile, none. */
export const setMultiAsyncStorage = (values: [key: string, value: string][]) =>
  asynchronousStore.multiSet(values);
export const removeAsyncStorage = (key: string) => asynchronousStore.removeItem(key);
/** [key, value] pairs in the order of the keys, the value null where the key is absent. */
export const getMultiAsyncStorage = (keys: string[]) => asynchronousStore.multiGet(keys);
export const getAsyncStorageKeys = () => asynchronousStore.getAllKeys();

/** Listeners hear every change of the store and pick out their own keys. */
export const localStorage = synchronousStore;

export function getLocalStorage(key: string, kind: 'boolean'): boolean | undefined;
export function getLocalStorage(key: string): string | undefined;
export function getLocalStorage(key: string, kind?: 'boolean') {
  return kind === 'boolean' ? localStorage.getBoolean(key) : localStorage.getString(key);
}
/** For flags, settings and copies: a full device keeps what it has, and the app goes on. */
export function setLocalStorage(key: string, value: string | boolean) {
  try {
    localStorage.set(key, value);
  } catch {}
}
export const removeLocalStorage = (key: string) => {
  localStorage.remove(key);
};
