import type { requestCameraPermission as onPhones } from './cameraPermission';

/** Not where the user refuses, nor on a page without https, which has no devices at all. */
async function mayUse(device: 'video' | 'audio') {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ [device]: true });
    stream.getTracks().forEach((track) => track.stop());
    return true;
  } catch {
    return false;
  }
}

/** Only using a device brings up the browser's question. */
export const requestCameraPermission: typeof onPhones = async () => ({
  camera: await mayUse('video'),
  microphone: await mayUse('audio'),
});
