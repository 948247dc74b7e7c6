import { useNetInfo } from '@/hooks/useNetInfo';
import { useReconnectEffect } from '@/hooks/useReconnectEffect';

import { FailedState } from './FailedState';
import { OfflineState } from './OfflineState';

/** What couldn't be loaded, maybe for want of a connection. Once that is back it is tried again by itself. */
export function UnloadedState({ onRetry }: { onRetry: () => void }) {
  const { isConnected } = useNetInfo();
  useReconnectEffect(true, onRetry);
  return isConnected ? <FailedState onRetry={onRetry} /> : <OfflineState />;
}
