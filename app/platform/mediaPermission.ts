import { Platform } from 'react-native';
import { PERMISSIONS, request } from 'react-native-permissions';

const { READ_EXTERNAL_STORAGE, READ_MEDIA_IMAGES, READ_MEDIA_VIDEO } = PERMISSIONS.ANDROID;
const mediaPermissions = { images: READ_MEDIA_IMAGES, videos: READ_MEDIA_VIDEO };

/**
 * Asks whether the app may read the gallery. Older Androids know one permission for all files, newer
 * ones another for each kind; either will do. On iOS the gallery itself asks.
 */
export async function requestMediaPermission(kind: 'images' | 'videos') {
  if (Platform.OS !== 'android') return true;
  const storage = await request(READ_EXTERNAL_STORAGE);
  const media = await request(mediaPermissions[kind]);
  return [storage, media].some((answer) => answer === 'granted' || answer === 'limited');
}
