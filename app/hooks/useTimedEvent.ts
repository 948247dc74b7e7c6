import { useEffect, useEffectEvent } from 'react';

import { mixpanel } from '@/services/analytics';

/**
 * Logs how long a page was open. With `properties` the time starts when they are known; null means
 * not yet.
 */
export function useTimedEvent(name: string, properties?: Record<string, string> | null) {
  const about = JSON.stringify(properties);
  const track = useEffectEvent((ended: string | undefined) =>
    mixpanel.track(name, ended && JSON.parse(ended))
  );
  useEffect(() => {
    if (about === 'null') return undefined;
    mixpanel.timeEvent(name);
    return () => track(about);
  }, [name, about]);
}
