import { useEffect, useState } from 'react';

import { checkConnection, watchConnection } from '@/platform/network';

const SPINNER_TIME = 1000; // ms, so that a retry with an instant answer is seen

/** Follows the connection, taken as there until the device says otherwise. */
export function useNetInfo() {
  const [connection, setConnection] = useState<{ isConnected: boolean; state: string | true }>({
    isConnected: true,
    state: true,
  });
  const [isLoading, setLoading] = useState(false);
  useEffect(
    () => watchConnection((isConnected, state) => setConnection({ isConnected, state })),
    []
  );

  const refresh = async () => {
    setLoading(true);
    try {
      const { isConnected, type } = await checkConnection();
      setConnection({ isConnected, state: type });
    } catch {
      // No answer changes nothing; the next report of the device will.
    }
    setTimeout(() => setLoading(false), SPINNER_TIME);
  };
  return { ...connection, isLoading, refresh };
}
