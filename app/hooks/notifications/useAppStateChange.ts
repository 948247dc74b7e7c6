import { useEffect } from 'react';
import { AppState } from 'react-native';

import { toggleUserInactivity, updateLastLogin } from '@/api/users';

/** Tells the server whenever the user comes to the app or leaves it. */
export function useAppStateChange() {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      const active = state === 'active';
      if (active) updateLastLogin().catch(() => {});
      toggleUserInactivity({ active }).catch(() => {});
    });
    return () => subscription.remove();
  }, []);
}
