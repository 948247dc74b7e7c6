import { useSyncExternalStore } from 'react';

import { localStorageKeys } from '@/config/storageKeys';
import { getLocalStorage, onLocalStorageChange } from '@/utils/storage';

const subscribe = (onChange: () => void) =>
  onLocalStorageChange(localStorageKeys.country, onChange);

/** The stored country code. Components render again when it changes. */
export const useCountryCheck = () =>
  useSyncExternalStore(subscribe, () => getLocalStorage(localStorageKeys.country));
