/*
 * Copies text to the clipboard, after telling the local back end what is copied.
 */
import { setStringAsync } from 'expo-clipboard';

import type { copyText as onPhones } from './clipboard';
import { tellLocalBackEnd } from './tellLocalBackEnd';

export const copyText: typeof onPhones = async (text) => {
  tellLocalBackEnd('clipboard', 'copy', { text });
  await setStringAsync(text);
};
