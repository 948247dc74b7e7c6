import { openAppSettings } from '@/platform/appSettings';
import { requestCameraPermission } from '@/platform/cameraPermission';
import { showSystemAlert } from '@/platform/systemAlert';
import { openSystemSettings } from '@/services/systemSettings';

/**
 * Asks for camera and microphone, and tells the user where to allow them after a refusal. Resolves
 * to whether both are allowed.
 */
export async function askForCamera() {
  const { camera, microphone } = await requestCameraPermission();
  if (!camera) tellMissing('Camera');
  else if (!microphone) tellMissing('Microphone');
  return camera && microphone;
}

const tellMissing = (device: 'Camera' | 'Microphone') =>
  showSystemAlert({
    title: device,
    message: `In order to proceed with livestreaming Vemora needs to have permission on your ${device.toLowerCase()}`,
    cancel: 'Cancel',
    confirm: 'Open Settings',
    onConfirm: () => void openSystemSettings(openAppSettings),
  });
