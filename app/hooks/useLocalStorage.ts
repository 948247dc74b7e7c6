import { useSyncExternalStore } from 'react';

import { getLocalStorage, onLocalStorageChange } from '@/utils/storage';

/**
 * A value that the device keeps, such as a setting. Components render again when it changes, which
 * they don't if they read it with `getLocalStorage`.
 */
export function useLocalStorage(key: string, kind: 'boolean'): boolean | undefined;
export function useLocalStorage(key: string): string | undefined;
export function useLocalStorage(key: string, kind?: 'boolean') {
  return useSyncExternalStore(
    (onChange) => onLocalStorageChange(key, onChange),
    () => (kind ? getLocalStorage(key, kind) : getLocalStorage(key))
  );
}
