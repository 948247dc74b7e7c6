import type * as onPhones from './inAppBrowser';
import { tellLocalBackEnd } from './tellLocalBackEnd';

export const hasInAppBrowser: typeof onPhones.hasInAppBrowser = async () => true;

/** A window of its own, which the app watches until it is closed. */
export const openInAppBrowser: typeof onPhones.openInAppBrowser = async (url) => {
  tellLocalBackEnd('in-app-browser', url);
  const page = window.open(url, '_blank');
  if (!page) throw new Error('The browser has blocked the window');
  page.opener = null; // a foreign page gets no hold on the app
  await new Promise<void>((resolve) => {
    const timer = setInterval(() => {
      if (!page.closed) return;
      clearInterval(timer);
      resolve();
    }, 300);
  });
};
