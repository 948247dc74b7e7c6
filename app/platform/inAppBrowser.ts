import {
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  type WebBrowserOpenOptions,
} from 'expo-web-browser';
import { AppState, Platform } from 'react-native';

export type InAppBrowserOptions = WebBrowserOpenOptions;

/** iOS brings one; an Android phone may lack a browser that serves for it. */
export const hasInAppBrowser = async () =>
  Platform.OS === 'ios' ||
  (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0;

/** Done when the user has closed the page. */
export async function openInAppBrowser(url: string, options: InAppBrowserOptions) {
  const { type } = await openBrowserAsync(url, options);
  if (type === 'opened') await backInApp();
}

/** Android tells only that the page has opened: it is closed when the app is active again. */
const backInApp = () =>
  new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
