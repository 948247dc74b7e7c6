import { rootS3Bucket } from '@/config/addresses';
import { Eloquent } from '@/models/eloquent';
import { s3Upload } from '@/platform/files';

interface FileType {
  extention: string;
  contentType: string;
}

/** Stores a file of this device and gives the address under which everybody finds it. */
export async function uploadFile(file: string, { extention, contentType }: FileType) {
  const { data: ticket } = await Eloquent.FileUpload.getUploadURL({ extention, contentType });
  const { status } = await s3Upload(ticket.url, file);
  if (status < 200 || status > 299) throw new Error(`The storage refused a file (${status})`);
  return rootS3Bucket + ticket.filename;
}

export const uploadImage = (file: string) =>
  uploadFile(file, { extention: 'jpg', contentType: 'image/jpg' });
