import { openAppSettings } from '@/platform/appSettings';
import { requestCameraPermission } from '@/platform/cameraPermission';
import { showSystemAlert } from '@/platform/systemAlert';

/** Asks for what going live needs. Whoever refuses is told where to allow it, and goes on all the same. */
export async function askForCamera() {
  const { camera, microphone } = await requestCameraPermission();
  if (!camera) tellMissing('Camera');
  else if (!microphone) tellMissing('Microphone');
}

const tellMissing = (device: 'Camera' | 'Microphone') =>
  showSystemAlert({
    title: device,
    message: `In order to proceed with livestreaming Vemora needs to have permission on your ${device.toLowerCase()}`,
    cancel: 'Cancel',
    confirm: 'Open Settings',
    onConfirm: () => void openAppSettings(),
  });
