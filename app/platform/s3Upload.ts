import { File, UploadType } from 'expo-file-system';

/** Sends a file's bytes to the address of an upload ticket. */
export const s3Upload = async (address: string, file: string): Promise<{ status: number }> =>
  new File(file).upload(address, {
    httpMethod: 'PUT',
    uploadType: UploadType.BINARY_CONTENT,
  });
