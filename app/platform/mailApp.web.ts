import type { getMailApps as onPhones } from './mailApp';
import { tellLocalBackEnd } from './tellLocalBackEnd';

/** A browser doesn't know mail apps: this reports to the local back end. */
export const getMailApps: typeof onPhones = () => [
  { name: 'Mail', open: () => tellLocalBackEnd('mail-app', 'open') },
];
