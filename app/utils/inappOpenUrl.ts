import { INAPP_BROWSER_CONFIG } from '@/config/constants';
import { hasInAppBrowser, openInAppBrowser } from '@/platform/inAppBrowser';
import { openUrl } from '@/platform/openUrl';

import { openOnce } from './openOnce';
import { isWebAddress } from './webAddress';

/**
 * Opens a web page above the app, or in the system's browser; `onDone` runs when the user is back.
 * Most addresses come from what other people wrote, so nothing but a web page opens.
 */
export function inappOpenUrl(url: string, onDone?: () => void) {
  openPage(url).then(onDone, () => undefined);
}

/** The same for those who want to know when it fails. */
export const openPage = openOnce(async (url) => {
  const page = url.trim();
  if (!isWebAddress(page)) throw new Error('Not the address of a web page');
  if (await hasInAppBrowser()) await openInAppBrowser(page, INAPP_BROWSER_CONFIG);
  else await openUrl(page);
});
