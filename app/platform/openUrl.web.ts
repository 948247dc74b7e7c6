import { openOnce } from '@/utils/openOnce';

import type { openUrl as onPhones } from './openUrl';
import { tellLocalBackEnd } from './tellLocalBackEnd';

/** Addresses of other apps are only told to the local back end. */
export const openUrl: typeof onPhones = openOnce(async (url) => {
  tellLocalBackEnd('open-url', url);
  if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
});
