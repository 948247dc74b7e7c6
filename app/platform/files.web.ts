import axios from 'axios';

import { whileItMoves } from '@/utils/whileItMoves';

import type * as onPhones from './files';

const read = async (file: string) => (await fetch(file)).blob();

export const fileSize: typeof onPhones.fileSize = async (file) => (await read(file)).size;

export const fileExists: typeof onPhones.fileExists = (file) =>
  read(file).then(
    () => true,
    () => false
  );

export const s3Upload: typeof onPhones.s3Upload = async (address, file) => {
  const body = await read(file);
  return whileItMoves((onUploadProgress, signal) =>
    axios.put(address, body, { onUploadProgress, signal, validateStatus: () => true })
  );
};
