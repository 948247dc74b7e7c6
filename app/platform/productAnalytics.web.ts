import type { logProductEvent as onPhones } from './productAnalytics';
import { tellLocalBackEnd } from './tellLocalBackEnd';

export const logProductEvent: typeof onPhones = (name, params) =>
  tellLocalBackEnd('analytics', name, params);
