import { useEffect, useEffectEvent } from 'react';

import { mixpanel } from '@/services/analytics';

/** Tells analytics how long a page was open; with what it shows, from when that is known. */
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
