import { Platform } from 'react-native';
import { check, PERMISSIONS, requestMultiple } from 'react-native-permissions';

const {
  READ_EXTERNAL_STORAGE,
  READ_MEDIA_IMAGES,
  READ_MEDIA_VIDEO,
  READ_MEDIA_VISUAL_USER_SELECTED,
} = PERMISSIONS.ANDROID;
const mediaPermissions = { images: READ_MEDIA_IMAGES, videos: READ_MEDIA_VIDEO };

/**
 * Asks whether the app may read the gallery. Older Androids know one permission for all files, newer
 * ones another for each kind, the newest also one for what the user selects; any will do. On iOS the
 * gallery itself asks.
 */
export async function requestMediaPermission(kind: 'images' | 'videos') {
  if (Platform.OS !== 'android') return true;
  // Asked again, the system would have the user select anew before every visit to the gallery.
  if ((await check(READ_MEDIA_VISUAL_USER_SELECTED)) === 'granted') return true;
  const answers = await requestMultiple([
    READ_EXTERNAL_STORAGE,
    mediaPermissions[kind],
    READ_MEDIA_VISUAL_USER_SELECTED,
  ]);
  return Object.values(answers).includes('granted');
}
