/** Serves the built web app: its files, and its one page for every address that a browser opens. */
import { readFile } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';
import { refuse } from './call';
import type { Reply } from './http';
import { decode } from './routes';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** Returns null for calls of the API. */
export function webApp(folder: string) {
  // Compressed files by name. Only names with a hash get in, so an entry cannot become outdated,
  // and a new build under the same folder brings new names.
  const packed = new Map<string, Buffer>();

  return async (request: IncomingMessage, path: string): Promise<Reply | null> => {
    const opensPage = path === '' || request.headers.accept?.includes('text/html');
    // Decoded first and then normalized from the root, so "..%2f..%2fetc/hosts.txt" becomes
    // "/etc/hosts.txt" and is looked for inside the folder. A path without an extension stands for
    // the page.
    const name = extname(path) ? normalize(`/${decode(path)}`) : '/index.html';
    if (!extname(path) && !opensPage) return null;

    let bytes: Buffer = await readFile(join(folder, name)).catch(() => refuse(404));
    const type = types[extname(name)] ?? 'application/octet-stream';
    // At least 16 hexadecimal digits between a dot or hyphen and a dot:
    // "index-0123456789abcdef.js" matches, "index.html" does not and is asked for again each time.
    const hashed = /[.-][0-9a-f]{16,}\./.test(name);
    const headers: Record<string, string> = {
      'Cache-Control': hashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    };
    // Images other than SVG, fonts and videos go out as they are.
    if (/text|json|svg/.test(type) && request.headers['accept-encoding']?.includes('gzip')) {
      const known = hashed ? packed.get(name) : undefined;
      bytes = known ?? gzipSync(bytes);
      if (hashed) packed.set(name, bytes);
      headers['Content-Encoding'] = 'gzip';
      headers['Vary'] = 'Accept-Encoding';
    }
    return { status: 200, file: { type, bytes }, headers };
  };
}
