import { INAPP_BROWSER_CONFIG, SECOND_TAP } from '@/config/constants';
import { hasInAppBrowser, openInAppBrowser } from '@/platform/inAppBrowser';
import { openUrl } from '@/platform/openUrl';

import { isWebAddress } from './webAddress';

let last = { url: '', at: 0 };

/**
 * Opens a web page above the app, or in the system's browser; `onDone` runs when the user is back.
 * Most addresses come from what other people wrote, so nothing but a web page opens.
 */
export function inappOpenUrl(url: string, onDone?: () => void) {
  const isSecondTap = url === last.url && Date.now() - last.at < SECOND_TAP;
  last = { url, at: Date.now() };
  if (!isSecondTap) openPage(url).then(onDone, () => undefined);
}

/** The same for those who want to know when it fails. */
export async function openPage(url: string) {
  const page = url.trim();
  if (!isWebAddress(page)) throw new Error('Not the address of a web page');
  if (await hasInAppBrowser()) await openInAppBrowser(page, INAPP_BROWSER_CONFIG);
  else await openUrl(page);
}
