import { Platform, Share } from 'react-native';

/** Opens the system's own share sheet. */
export async function openShareSheet(message: string, url = '') {
  // Android hands on nothing but the message.
  const whole = [message, url].filter(Boolean).join('\n');
  await Share.share(Platform.OS === 'ios' && url ? { message, url } : { message: whole });
}
