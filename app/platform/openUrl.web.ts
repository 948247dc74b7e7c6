import { openOnce } from '@/utils/openOnce';
import { isWebAddress } from '@/utils/webAddress';

import type { openUrl as onPhones } from './openUrl';
import { tellLocalBackEnd } from './tellLocalBackEnd';

/** A page can't open other apps: it fails as if they were missing. */
export const openUrl: typeof onPhones = openOnce(async (url) => {
  tellLocalBackEnd('open-url', url);
  if (!isWebAddress(url)) throw new Error('A browser opens web pages only');
  window.open(url, '_blank', 'noopener');
});
