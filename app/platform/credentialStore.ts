/*
 * Passes reads, writes and removals on to expo-secure-store; a key without a value reads as null.
 */
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The device's encrypted store. */
export const credentialStore = {
  get: (key: string) => getItemAsync(key),
  set: (key: string, value: string) => setItemAsync(key, value),
  remove: (key: string) => deleteItemAsync(key),
};
