import { Platform } from 'react-native';
import { PERMISSIONS, requestMultiple } from 'react-native-permissions';

const [camera, microphone] =
  Platform.OS === 'ios'
    ? [PERMISSIONS.IOS.CAMERA, PERMISSIONS.IOS.MICROPHONE]
    : [PERMISSIONS.ANDROID.CAMERA, PERMISSIONS.ANDROID.RECORD_AUDIO];

/** Asks for camera and microphone, and returns which of them are allowed. */
export async function requestCameraPermission() {
  const answers = await requestMultiple([microphone, camera]);
  return { camera: answers[camera] === 'granted', microphone: answers[microphone] === 'granted' };
}
