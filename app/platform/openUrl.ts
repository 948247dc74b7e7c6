import { Linking } from 'react-native';

import { openOnce } from '@/utils/openOnce';

/** Hands an address to the system, which opens it in the browser or the app that it belongs to. */
export const openUrl = openOnce(async (url) => {
  await Linking.openURL(url);
});
