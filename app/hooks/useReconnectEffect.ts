import { onlineManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

/** Runs when the connection is back, to retry what failed without it. */
export function useReconnectEffect(isWaiting: boolean, onBack: () => void) {
  const tell = useEffectEvent(onBack);
  useEffect(() => {
    if (!isWaiting) return undefined;
    return onlineManager.subscribe((isOnline) => {
      if (isOnline) tell();
    });
  }, [isWaiting]);
}
