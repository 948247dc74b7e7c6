import axios from 'axios';

import { apiUrl } from '@/config/addresses';
import { firstScreenRendered } from '@/utils/firstScreenRendered';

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

const nothing = () => {};
let sending = firstScreenRendered;
const afterDrawing = () => new Promise((done) => setTimeout(done, 30)); // ms

/**
 * Tells the local back end what an outside service or the device would have been told. One at a
 * time, so that they arrive in order and leave the browser's connections to the app's own calls.
 */
export function tellLocalBackEnd(kind: Kind, name: string, data: unknown = {}) {
  sending = sending
    .then(afterDrawing)
    .then(() => axios.post(`${apiUrl}/_local/did`, { kind, name, data }))
    .then(nothing, nothing);
}
