import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { check, PERMISSIONS, request } from 'react-native-permissions';

/**
 * The permission to save photos, which Android needs below version 13. "asked": the user has just
 * refused. "blocked": the system no longer asks, only its settings can change this.
 */
export async function requestSavePermission(): Promise<'granted' | 'asked' | 'blocked'> {
  if (Platform.OS !== 'android' || Platform.Version >= 33) return 'granted';
  const storage = PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE;
  if ((await check(storage)) !== 'denied') return 'granted';
  // The system tells only after a question that it no longer asks.
  return (await request(storage)) === 'blocked' ? 'blocked' : 'asked';
}

/** Saves a picture to the user's photos. Throws if that fails. */
export async function savePhoto(file: string) {
  const { granted } = await requestPermissionsAsync(true);
  if (!granted) throw new Error('The user lets the app save no photos');
  await Asset.create(file);
}
