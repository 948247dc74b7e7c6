import { Linking } from 'react-native';

/** Hands an address to the system, which opens it in the browser or the app that it belongs to. */
export async function openUrl(url: string) {
  await Linking.openURL(url);
}
