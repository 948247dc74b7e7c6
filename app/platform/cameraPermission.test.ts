/*
 * Checks that a page without navigator.mediaDevices gets two refusals instead of an error.
 */
import { requestCameraPermission } from './cameraPermission';

test('a page without https has no devices to ask for', async () => {
  expect('mediaDevices' in navigator).toBe(false);
  expect(await requestCameraPermission()).toEqual({ camera: false, microphone: false });
});
