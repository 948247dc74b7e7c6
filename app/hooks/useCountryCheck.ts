import { localStorageKeys } from '@/config/storageKeys';

import { useLocalStorage } from './useLocalStorage';

/** The stored country code. */
export const useCountryCheck = () => useLocalStorage(localStorageKeys.country);
