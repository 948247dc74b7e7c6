import {
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  type WebBrowserOpenOptions,
} from 'expo-web-browser';
import { AppState, Platform } from 'react-native';

export type InAppBrowserOptions = WebBrowserOpenOptions;

/** An Android phone may have no browser that supports this. */
export const hasInAppBrowser = async () =>
  Platform.OS === 'ios' ||
  (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0;

/** Resolves when the user has closed the page. */
export async function openInAppBrowser(url: string, options: InAppBrowserOptions) {
  const { type } = await openBrowserAsync(url, options);
  if (type === 'opened') await backInApp();
}

/** Android only reports that the page has opened: it is closed when the app is active again. */
const backInApp = () =>
  new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
