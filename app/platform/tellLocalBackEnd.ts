import { EnvConfig } from '@/config/env';

type Kind =
  | 'analytics'
  | 'mixpanel'
  | 'crash'
  | 'clipboard'
  | 'share-sheet'
  | 'direct-share'
  | 'open-url'
  | 'in-app-browser'
  | 'mail-app'
  | 'gallery'
  | 'notification-shown'
  | 'badge';

let sending = Promise.resolve();

/**
 * Tells the local back end what an outside service or the device would have been told. One at a
 * time, so that they arrive in order and leave the browser's connections to the app's own calls.
 */
export function tellLocalBackEnd(kind: Kind, name: string, data: unknown = {}) {
  const body = JSON.stringify({ kind, name, data });
  sending = sending.then(async () => {
    try {
      await fetch(`${EnvConfig.API_URL}/_local/did`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body,
      });
    } catch {
      // Nothing depends on it.
    }
  });
}
