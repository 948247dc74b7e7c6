import { Platform } from 'react-native';
import Share, { Social } from 'react-native-share';

import { openShareSheet } from './systemShare';

const apps = {
  whatsapp: { social: Social.Whatsapp, package: 'com.whatsapp' },
  facebook: { social: Social.Facebook, package: 'com.facebook.katana' },
  whatsappBusiness: { social: Social.Whatsappbusiness, package: 'com.whatsapp.w4b' },
  instagram: { social: Social.Instagram, package: 'com.instagram.android' },
  telegram: { social: Social.Telegram, package: 'org.telegram.messenger' },
} as const;
export type ShareApp = keyof typeof apps;

interface SharedContent {
  url?: string | undefined; // a link, or a picture's data
  message?: string;
  type?: 'image/*';
}

/** iOS doesn't tell whether an app is installed. */
export const isInstalled = async (app: ShareApp) =>
  Platform.OS !== 'android' || (await Share.isPackageInstalled(apps[app].package)).isInstalled;

/** Shares something directly with one app. */
export async function shareTo(app: ShareApp, { url = '', message = '', type }: SharedContent) {
  // On iOS the library never answers for this app.
  if (app === 'whatsappBusiness' && Platform.OS === 'ios') return openShareSheet(message, url);
  await Share.shareSingle({
    social: apps[app].social,
    url,
    message,
    ...(type && { type, useInternalStorage: true }),
  });
}
