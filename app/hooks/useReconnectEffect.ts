import { onlineManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

/** Tells when the connection is back after a break, for what didn't arrive without it. */
export function useReconnectEffect(isWaiting: boolean, onBack: () => void) {
  const tell = useEffectEvent(onBack);
  useEffect(() => {
    if (!isWaiting) return undefined;
    return onlineManager.subscribe((isOnline) => {
      if (isOnline) tell();
    });
  }, [isWaiting]);
}
