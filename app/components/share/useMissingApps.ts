import { useEffect, useState } from 'react';

import { isInstalled, type ShareApp } from '@/platform/directShare';

import { shareTargets } from './targets';

/** The share targets that this phone lacks, as far as the answers have come. */
export function useMissingApps() {
  const [missing, setMissing] = useState<ShareApp[]>([]);
  useEffect(() => {
    let isCurrent = true;
    for (const { app } of shareTargets) {
      isInstalled(app).then(
        (isThere) => {
          if (isCurrent && !isThere) setMissing((apps) => [...apps, app]);
        },
        () => {} // not known: it stays
      );
    }
    return () => {
      isCurrent = false;
    };
  }, []);
  return missing;
}
