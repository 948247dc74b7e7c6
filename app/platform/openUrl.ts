import { Linking } from 'react-native';

import { openOnce } from '@/utils/openOnce';

/** Opens an address in the browser, or in the app that it belongs to. */
export const openUrl = openOnce(async (url) => {
  await Linking.openURL(url);
});
