import { File, UploadType } from 'expo-file-system';

import { stripMetadata } from '@/utils/videoMetadata';
import { withStallTimeout } from '@/utils/withStallTimeout';

export const fileSize = async (file: string) => new File(file).size; // bytes

/** Systems clear away what apps have put aside, and move it with an update. */
export const fileExists = async (file: string) => new File(file).exists;

/**
 * Sends a file's bytes to the address of an upload ticket; a film without what the camera noted in it.
 * iPhones play no film that is stored without its type.
 */
export async function s3Upload(
  address: string,
  file: string,
  type: 'image/jpeg' | 'video/mp4'
): Promise<{ status: number }> {
  if (type === 'video/mp4') await stripFile(new File(file));
  return withStallTimeout((onProgress, signal) =>
    new File(file).upload(address, {
      httpMethod: 'PUT',
      headers: { 'Content-Type': type },
      uploadType: UploadType.BINARY_CONTENT,
      onProgress,
      signal,
    })
  );
}

/** In the file itself: it is the app's own copy. */
async function stripFile(film: File) {
  const handle = film.open();
  try {
    await stripMetadata({
      size: film.size,
      read(at, length) {
        handle.offset = at;
        return handle.readBytes(length);
      },
      write(at, bytes) {
        handle.offset = at;
        handle.writeBytes(bytes);
      },
    });
  } finally {
    handle.close();
  }
}
