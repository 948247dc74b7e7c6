import { File, UploadType } from 'expo-file-system';

export const fileSize = async (file: string) => new File(file).size; // bytes

/** Sends a file's bytes to the address of an upload ticket. */
export const s3Upload = async (address: string, file: string): Promise<{ status: number }> =>
  new File(file).upload(address, {
    httpMethod: 'PUT',
    uploadType: UploadType.BINARY_CONTENT,
  });
