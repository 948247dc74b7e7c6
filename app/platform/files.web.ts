import type * as onPhones from './files';

const read = async (file: string) => (await fetch(file)).blob();

export const fileSize: typeof onPhones.fileSize = async (file) => (await read(file)).size;

export const s3Upload: typeof onPhones.s3Upload = async (address, file) =>
  fetch(address, { method: 'PUT', body: await read(file) });
