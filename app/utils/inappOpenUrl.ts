import { INAPP_BROWSER_CONFIG } from '@/config/constants';
import { hasInAppBrowser, openInAppBrowser } from '@/platform/inAppBrowser';
import { openUrl } from '@/platform/openUrl';

/** Opens a web page above the app, or in the system's browser; `onDone` runs when the user is back. */
export function inappOpenUrl(url: string, onDone?: () => void) {
  openPage(url.trim()).then(onDone, () => undefined);
}

async function openPage(url: string) {
  const isWebPage = /^https?:/i.test(url);
  if (isWebPage && (await hasInAppBrowser())) await openInAppBrowser(url, INAPP_BROWSER_CONFIG);
  else await openUrl(url);
}
