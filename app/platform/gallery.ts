import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { check, PERMISSIONS, request } from 'react-native-permissions';

/**
 * Androids below 13 want to be asked before the app saves files. "asked": the user has seen the
 * question just now. "blocked": only the system's settings can change the answer.
 */
export async function requestSavePermission(): Promise<'granted' | 'asked' | 'blocked'> {
  if (Platform.OS !== 'android' || Platform.Version >= 33) return 'granted';
  const storage = PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE;
  if ((await check(storage)) !== 'denied') return 'granted';
  // Only now the system tells that it no longer asks.
  return (await request(storage)) === 'blocked' ? 'blocked' : 'asked';
}

/** Done when the picture is among the user's photos; fails when it can't get there. */
export async function savePhoto(file: string) {
  const { granted } = await requestPermissionsAsync(true);
  if (!granted) throw new Error('The user lets the app save no photos');
  await Asset.create(file);
}
