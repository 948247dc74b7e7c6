import { useSyncExternalStore } from 'react';

import { localStorageKeys } from '@/config/storageKeys';
import { getLocalStorage, onLocalStorageChange } from '@/utils/storage';

const subscribe = (onChange: () => void) =>
  onLocalStorageChange(localStorageKeys.settingsAutoPlay, onChange);

/** Whether videos of the feed play by themselves. */
export const useAutoPlay = () =>
  useSyncExternalStore(
    subscribe,
    () => getLocalStorage(localStorageKeys.settingsAutoPlay, 'boolean') ?? true
  );
