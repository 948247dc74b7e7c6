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
 * Asks for permission to read the gallery. Android has changed these permissions twice: one for all
 * files, then one per kind, then one for selected files. Any of them is enough. iOS needs none.
 */
export async function requestMediaPermission(kind: 'images' | 'videos') {
  if (Platform.OS !== 'android') return true;
  // Asking again would make the user select files again before every visit to the gallery.
  if ((await check(READ_MEDIA_VISUAL_USER_SELECTED)) === 'granted') return true;
  const answers = await requestMultiple([
    READ_EXTERNAL_STORAGE,
    mediaPermissions[kind],
    READ_MEDIA_VISUAL_USER_SELECTED,
  ]);
  return Object.values(answers).includes('granted');
}
