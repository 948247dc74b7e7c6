import { Platform, Share } from 'react-native';

/** Opens the system's own share sheet. */
export async function openShareSheet(message: string, url = '') {
  // Android only shares the message, so the address is added to it.
  const gap = url && /\S$/.test(message) ? '\n' : '';
  await Share.share(
    Platform.OS === 'ios' && url ? { message, url } : { message: message + gap + url }
  );
}
