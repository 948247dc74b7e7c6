import { asynchronousStore, synchronousStore } from '@/platform/keyValueStores';

let makeSpace = () => {};
/**
 * Registers what can be deleted when the device is full, to make space for what the user has
 * written.
 */
export function onFullStorage(drop: () => void) {
  makeSpace = drop;
}
const withSpace = (write: () => Promise<void>) =>
  write().catch(() => {
    makeSpace();
    return write();
  });

export const getAsyncStorage = (key: string) => asynchronousStore.getItem(key);
export const setAsyncStorage = (key: string, value: string) =>
  withSpace(() => asynchronousStore.setItem(key, value));

/** Writes all values or none, even if the device is full or the app is closed meanwhile. */
export async function setMultiAsyncStorage(values: (readonly [key: string, value: string])[]) {
  const read = () => asynchronousStore.multiGet(values.map(([key]) => key));
  const before = await read();
  try {
    await withSpace(() => asynchronousStore.multiSet(values));
  } catch (error) {
    const after = await read(); // a browser may have written some of them
    const taken = before.filter(([, value], index) => value !== after[index]?.[1]);
    await asynchronousStore.multiRemove(taken.map(([key]) => key));
    await asynchronousStore.multiSet(
      taken.flatMap(([key, value]) => (value === null ? [] : [[key, value]]))
    );
    throw error;
  }
}
export const removeAsyncStorage = (key: string) => asynchronousStore.removeItem(key);
/** [key, value] pairs in the order of the keys, the value null where the key is absent. */
export const getMultiAsyncStorage = (keys: readonly string[]) => asynchronousStore.multiGet(keys);
export const getAsyncStorageKeys = () => asynchronousStore.getAllKeys();

export const localStorage = synchronousStore;

/** Calls back when this value is written. The result removes the listener. */
export function onLocalStorageChange(key: string, onChange: () => void) {
  const listener = localStorage.addOnValueChangedListener((changed) => {
    if (changed === key) onChange();
  });
  return () => listener.remove();
}

export function getLocalStorage(key: string, kind: 'boolean'): boolean | undefined;
export function getLocalStorage(key: string): string | undefined;
export function getLocalStorage(key: string, kind?: 'boolean') {
  return kind === 'boolean' ? localStorage.getBoolean(key) : localStorage.getString(key);
}
/** If there is no space even after that, the old value stays. */
export function setLocalStorage(key: string, value: string | boolean) {
  if (setIfSpace(key, value)) return;
  makeSpace();
  setIfSpace(key, value);
}
/** For data that can be fetched again. Returns false if the device is full. */
export function setIfSpace(key: string, value: string | boolean) {
  try {
    localStorage.set(key, value);
    return true;
  } catch {
    return false;
  }
}
export const removeLocalStorage = (key: string) => {
  localStorage.remove(key);
};
