/*
 * Reads the file through its address, then PUTs its bytes.
 */
import type { s3Upload as onPhones } from './s3Upload';

export const s3Upload: typeof onPhones = async (address, file) =>
  fetch(address, { method: 'PUT', body: await (await fetch(file)).blob() });
