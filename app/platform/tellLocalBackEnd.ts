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
 * Reports to the local back end what outside services or the device would get. One request at a
 * time: they have to arrive in order, and the browser's few connections are for the app.
 */
export function tellLocalBackEnd(kind: Kind, name: string, data: unknown = {}) {
  sending = sending
    .then(afterDrawing)
    .then(() => axios.post(`${apiUrl}/_local/did`, { kind, name, data }))
    .then(nothing, nothing);
}
