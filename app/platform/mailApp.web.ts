import type { getMailApps as onPhones } from './mailApp';
import { tellLocalBackEnd } from './tellLocalBackEnd';

/** A browser knows none: the local back end, which keeps all mail, is told instead. */
export const getMailApps: typeof onPhones = () => [
  { name: 'Mail', open: () => tellLocalBackEnd('mail-app', 'open') },
];
