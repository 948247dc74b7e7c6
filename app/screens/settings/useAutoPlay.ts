import { localStorageKeys } from '@/config/storageKeys';
import { useLocalStorage } from '@/hooks/useLocalStorage';

/** Whether videos of the feed play by themselves. */
export const useAutoPlay = () =>
  useLocalStorage(localStorageKeys.settingsAutoPlay, 'boolean') ?? true;
