import { INAPP_BROWSER_CONFIG } from '@/config/constants';
import { hasInAppBrowser, openInAppBrowser } from '@/platform/inAppBrowser';
import { openUrl } from '@/platform/openUrl';

import { openOnce } from './openOnce';
import { isWebAddress } from './webAddress';

/**
 * Opens a web page above the app, or in the browser. `onDone` is called when the user is back.
 * Other people write most addresses, so only http and https are allowed.
 */
export function inappOpenUrl(url: string, onDone?: () => void) {
  openPage(url).then(onDone, () => undefined);
}

/** The same, but throws if it fails. */
export const openPage = openOnce(async (url) => {
  const page = url.trim();
  if (!isWebAddress(page)) throw new Error('Not the address of a web page');
  if (await hasInAppBrowser()) await openInAppBrowser(page, INAPP_BROWSER_CONFIG);
  else await openUrl(page);
});
