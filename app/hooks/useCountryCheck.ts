import { useSyncExternalStore } from 'react';

import { localStorageKeys } from '@/config/storageKeys';
import { getLocalStorage, onLocalStorageChange } from '@/utils/storage';

const subscribe = (onChange: () => void) =>
  onLocalStorageChange(localStorageKeys.country, onChange);

/** The code of the user's country as it is stored, through all its changes. */
export const useCountryCheck = () =>
  useSyncExternalStore(subscribe, () => getLocalStorage(localStorageKeys.country));
