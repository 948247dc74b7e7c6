import { openApplication } from 'expo-intent-launcher';
import { getClients } from 'expo-mail-composer';

import { openUrl } from './openUrl';

export interface MailApp {
  name: string;
  /** Shows its inbox. */
  open: () => void;
}

/** The mail apps on this device. */
export const getMailApps = (): MailApp[] =>
  getClients().map(({ label, packageName, url }) => ({
    name: label,
    open() {
      if (packageName) openApplication(packageName);
      else if (url) openUrl(url).catch(() => {}); // the app was removed meanwhile
    },
  }));
