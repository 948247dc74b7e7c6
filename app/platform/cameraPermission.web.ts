import type { requestCameraPermission as onPhones } from './cameraPermission';

/** False if the user refuses, or the page has no https, where browsers offer no devices. */
async function mayUse(device: 'video' | 'audio') {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ [device]: true });
    stream.getTracks().forEach((track) => track.stop());
    return true;
  } catch {
    return false;
  }
}

/** A browser asks for permission only when the device is used. */
export const requestCameraPermission: typeof onPhones = async () => ({
  camera: await mayUse('video'),
  microphone: await mayUse('audio'),
});
