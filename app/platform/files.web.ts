/*
 * Reads files by fetching their address, and uploads them whole from memory, videos without their
 * metadata.
 */
import axios from 'axios';

import { stripMetadata } from '@/utils/videoMetadata';
import { withStallTimeout } from '@/utils/withStallTimeout';

import type * as onPhones from './files';

const read = async (file: string) => (await fetch(file)).blob();

export const fileSize: typeof onPhones.fileSize = async (file) => (await read(file)).size;

export const fileExists: typeof onPhones.fileExists = (file) =>
  read(file).then(
    () => true,
    () => false
  );

export const s3Upload: typeof onPhones.s3Upload = async (address, file, type) => {
  const content = await read(file);
  const body = type === 'video/mp4' ? await withoutMetadata(content) : content;
  // With validateStatus every HTTP status resolves, so the caller must check it; axios would
  // otherwise reject a 403.
  return withStallTimeout((onUploadProgress, signal) =>
    axios.put(address, body, { onUploadProgress, signal, validateStatus: () => true })
  );
};

/**
 * A Blob can't be changed, so this collects the pieces of a new one: each write adds the untouched
 * bytes since the last write, then the replacement. Writing 4 bytes at 10 into 100 gives the old 0
 * to 10, the new 4, and the old 14 to 100. Writes must therefore come in ascending order without
 * overlap.
 */
async function withoutMetadata(film: Blob) {
  const pieces: BlobPart[] = [];
  let end = 0;
  await stripMetadata({
    size: film.size,
    read: async (at, length) => new Uint8Array(await film.slice(at, at + length).arrayBuffer()),
    write(at, bytes) {
      pieces.push(film.slice(end, at), bytes);
      end = at + bytes.length;
    },
  });
  return new Blob([...pieces, film.slice(end)], { type: film.type });
}
