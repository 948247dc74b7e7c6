import { INAPP_BROWSER_CONFIG } from '@/config/constants';
import { hasInAppBrowser, openInAppBrowser } from '@/platform/inAppBrowser';
import { openUrl } from '@/platform/openUrl';

import { isWebAddress } from './webAddress';

/**
 * Opens a web page above the app, or in the system's browser; `onDone` runs when the user is back.
 * Most addresses come from what other people wrote, so nothing but a web page opens.
 */
export function inappOpenUrl(url: string, onDone?: () => void) {
  const page = url.trim();
  if (isWebAddress(page)) openPage(page).then(onDone, () => undefined);
}

async function openPage(url: string) {
  if (await hasInAppBrowser()) await openInAppBrowser(url, INAPP_BROWSER_CONFIG);
  else await openUrl(url);
}
