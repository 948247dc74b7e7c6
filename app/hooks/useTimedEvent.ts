import { useEffect } from 'react';

import { mixpanel } from '@/services/analytics';

/** Tells analytics how long a page was open. */
export function useTimedEvent(name: string) {
  useEffect(() => {
    mixpanel.timeEvent(name);
    return () => mixpanel.track(name);
  }, [name]);
}
