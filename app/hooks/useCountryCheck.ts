import { useSyncExternalStore } from 'react';

import { localStorageKeys } from '@/config/storageKeys';
import { getLocalStorage, localStorage } from '@/utils/storage';

function subscribe(onChange: () => void) {
  const listener = localStorage.addOnValueChangedListener((key) => {
    if (key === localStorageKeys.country) onChange();
  });
  return () => listener.remove();
}

/** The code of the user's country as it is stored, through all its changes. */
export const useCountryCheck = () =>
  useSyncExternalStore(subscribe, () => getLocalStorage(localStorageKeys.country));
