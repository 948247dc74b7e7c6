import { useEffect } from 'react';

import { getAsyncStorage, setAsyncStorage } from '@/utils/storage';

import { useVisibilityToggle } from './useVisibilityToggle';

/** For a hint that shows once on this device, however it is closed; `key` says where that is noted. */
export function useOneTimeHint(key: string) {
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  useEffect(() => {
    const show = async () => {
      if (await getAsyncStorage(key)) return;
      onToggleVisibility(true);
      await setAsyncStorage(key, 'true');
    };
    show().catch(() => {}); // without its note a hint isn't worth a word
  }, [key, onToggleVisibility]);
  return { isVisible, hide: () => onToggleVisibility(false) };
}
