import { useEffect } from 'react';

import { getAsyncStorage, setAsyncStorage } from '@/utils/storage';

import { useVisibilityToggle } from './useVisibilityToggle';

/** Shows a hint once on this device. `key` is where that is stored. */
export function useOneTimeHint(key: string) {
  const { isVisible, onToggleVisibility } = useVisibilityToggle();
  useEffect(() => {
    const show = async () => {
      if (await getAsyncStorage(key)) return;
      onToggleVisibility(true);
      await setAsyncStorage(key, 'true');
    };
    show().catch(() => {}); // not worth an error message
  }, [key, onToggleVisibility]);
  return { isVisible, hide: () => onToggleVisibility(false) };
}
