/** Uploads, stored files and the picture service, which hands out the same files. */
import { randomBytes } from 'node:crypto';
import type { Backend } from './backend';
import { malformed, refuse, text, type Calls } from './call';
import type { File, Reply } from './http';
import { picture } from './pictures';

/**
 * In bytes: 335,544,320.
 */
export const LARGEST_UPLOAD = 320 * 1024 * 1024;

export function uploadCalls(backend: Backend): Calls {
  return {
    'GET upload/get-upload-url': ({ query, world }) => {
      const extension = text(query, 'extention');
      // Only the part before the slash is used further: "image/png" gives "image".
      const [, kind] =
        /^(image|video)\/[\w.+-]+$/.exec(text(query, 'contentType')) ?? malformed('contentType');
      // Allows no slash and no dot at the start, so the file name stays a single segment below
      // `uploads/`.
      if (!/^[\w+-][\w.+-]*$/.test(extension)) malformed('extention');
      const filename = `uploads/${randomBytes(16).toString('hex')}.${extension}`;
      const ticket = randomBytes(16).toString('hex');
      const type = kind === 'image' ? 'image/jpeg' : 'video/mp4';
      // Registers the name before any bytes exist; `putFile` fills the entry in later, and until
      // then `getFile` replies with 404.
      backend.uploads.set(filename, { type, ticket, bytes: null });
      return { url: `${world.origin}/files/${filename}?ticket=${ticket}`, filename };
    },
  };
}

/** Stores the bytes of an upload, if its ticket is valid. */
export function putFile(backend: Backend, path: string, ticket: unknown, bytes: Buffer): Reply {
  // The keys of `uploads` lack the "files/" that the path starts with.
  const upload = backend.uploads.get(path.replace(/^files\//, ''));
  if (!upload?.ticket || upload.ticket !== String(ticket)) refuse(403);
  upload.bytes = bytes;
  // Uses up the ticket, so a second upload to the same address gets 403.
  upload.ticket = null;
  return { status: 200 };
}

export async function getFile(backend: Backend, path: string): Promise<Reply> {
  // The picture service takes full addresses as well as paths.
  const name = path.startsWith('cdn/')
    ? path
        .slice(4)
        .replace(/^https?:\/\/[^/]+\/files\//, '')
        .replace(/^\//, '')
    : path.slice('files/'.length);
  // Refuses what is still a full address after the step above, an empty name, and any segment that
  // is "." or "..", as in "a/../b".
  if (/^https?:|(^|\/)\.\.?(\/|$)|^$/.test(name)) refuse(404);
  // Uploads come before the pictures. A known upload without bytes refuses inside `uploaded`, so
  // `picture` is asked only about names that were never registered.
  const file = uploaded(backend, name) ?? (await picture(name)) ?? refuse(404);
  return { status: 200, file, headers: { 'Cache-Control': 'public, max-age=3600' } };
}

function uploaded({ uploads }: Backend, name: string): File | null {
  const upload = uploads.get(name);
  return upload ? { type: upload.type, bytes: upload.bytes ?? refuse(404) } : null;
}
