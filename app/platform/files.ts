import { File, UploadType } from 'expo-file-system';

import { stripMetadata } from '@/utils/videoMetadata';
import { withStallTimeout } from '@/utils/withStallTimeout';

export const fileSize = async (file: string) => new File(file).size; // bytes

/** The system may have deleted a cached file, or moved it with an update. */
export const fileExists = async (file: string) => new File(file).exists;

/**
 * Uploads a file with an upload ticket. Videos lose their metadata first. Without a content type
 * iPhones couldn't play them.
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

/** Changes the file itself, which is the app's own copy. */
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
