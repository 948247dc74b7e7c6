import type { requestCameraPermission as onPhones } from './cameraPermission';

const mayUse = (device: 'video' | 'audio') =>
  navigator.mediaDevices.getUserMedia({ [device]: true }).then(
    (stream) => {
      stream.getTracks().forEach((track) => track.stop());
      return true;
    },
    () => false
  );

/** Only using a device brings up the browser's question. */
export const requestCameraPermission: typeof onPhones = async () => ({
  camera: await mayUse('video'),
  microphone: await mayUse('audio'),
});
