import { Platform } from 'react-native';
import { PERMISSIONS, requestMultiple } from 'react-native-permissions';

const [camera, microphone] =
  Platform.OS === 'ios'
    ? [PERMISSIONS.IOS.CAMERA, PERMISSIONS.IOS.MICROPHONE]
    : [PERMISSIONS.ANDROID.CAMERA, PERMISSIONS.ANDROID.RECORD_AUDIO];

/** Asks for both at once and tells which of them the app may use. */
export async function requestCameraPermission() {
  const answers = await requestMultiple([microphone, camera]);
  return { camera: answers[camera] === 'granted', microphone: answers[microphone] === 'granted' };
}
