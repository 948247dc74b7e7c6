import { File, UploadType } from 'expo-file-system';

import { whileItMoves } from '@/utils/whileItMoves';

export const fileSize = async (file: string) => new File(file).size; // bytes

/** Systems clear away what apps have put aside, and move it with an update. */
export const fileExists = async (file: string) => new File(file).exists;

/** Sends a file's bytes to the address of an upload ticket. iPhones play no film that is stored without its type. */
export const s3Upload = (
  address: string,
  file: string,
  type: 'image/jpeg' | 'video/mp4'
): Promise<{ status: number }> =>
  whileItMoves((onProgress, signal) =>
    new File(file).upload(address, {
      httpMethod: 'PUT',
      headers: { 'Content-Type': type },
      uploadType: UploadType.BINARY_CONTENT,
      onProgress,
      signal,
    })
  );
