import type * as onPhones from './inAppBrowser';
import { tellLocalBackEnd } from './tellLocalBackEnd';

export const hasInAppBrowser: typeof onPhones.hasInAppBrowser = async () => true;

/** Opens a new window and polls until it is closed. */
export const openInAppBrowser: typeof onPhones.openInAppBrowser = async (url) => {
  tellLocalBackEnd('in-app-browser', url);
  const page = window.open(url, '_blank');
  if (!page) throw new Error('The browser has blocked the window');
  page.opener = null; // or the page could control this one
  await new Promise<void>((resolve) => {
    const timer = setInterval(() => {
      if (!page.closed) return;
      clearInterval(timer);
      resolve();
    }, 300);
  });
};
