import { useNetInfo } from '@/hooks/useNetInfo';
import { useReconnectEffect } from '@/hooks/useReconnectEffect';

import { FailedState } from './FailedState';
import { OfflineState } from './OfflineState';

/** For content that failed to load. It is retried when the connection is back. */
export function UnloadedState({ onRetry }: { onRetry: () => void }) {
  const { isConnected } = useNetInfo();
  useReconnectEffect(true, onRetry);
  return isConnected ? <FailedState onRetry={onRetry} /> : <OfflineState />;
}
