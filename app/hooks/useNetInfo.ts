import { useEffect, useState } from 'react';

import { checkConnection, watchConnection } from '@/platform/network';

const SPINNER_TIME = 1000; // ms, or the spinner of a fast retry wouldn't be seen

/** The state of the connection; online until the device reports otherwise. */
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
      // Without an answer the state stays until the device reports a change.
    }
    setTimeout(() => setLoading(false), SPINNER_TIME);
  };
  return { ...connection, isLoading, refresh };
}
