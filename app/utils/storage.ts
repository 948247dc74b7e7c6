import { asynchronousStore, synchronousStore } from '@/platform/keyValueStores';

export const getAsyncStorage = (key: string) => asynchronousStore.getItem(key);
export const setAsyncStorage = (key: string, value: string) =>
  asynchronousStore.setItem(key, value);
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
export const setLocalStorage = (key: string, value: string | boolean) =>
  localStorage.set(key, value);
export const removeLocalStorage = (key: string) => {
  localStorage.remove(key);
};
