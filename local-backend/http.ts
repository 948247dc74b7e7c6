/** What travels over HTTP: queries and bodies as they come in, replies as they go out. */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { malformed, refuse } from './call';

export interface File {
  type: string;
  bytes: Buffer;
}

/** JSON when there is a `body`, bytes when there is a `file`, else an empty reply. */
export interface Reply {
  status: number;
  body?: unknown;
  file?: File;
  headers?: Record<string, string>;
}

/** Path without its first slashes, undecoded, and the query. */
export function readAddress(address: string) {
  const at = (address + '?').indexOf('?');
  return {
    path: address.slice(0, at).replace(/^\/+/, ''),
    query: readQuery(address.slice(at + 1)),
  };
}

/** Lists come as `key[]=1&key[]=2` or as a repeated key. */
function readQuery(text: string): Record<string, unknown> {
  const query = new Map<string, unknown>();
  for (const [key, value] of new URLSearchParams(text)) {
    const name = key.replace(/\[\d*\]$/, '');
    const before = query.get(name);
    if (before === undefined) query.set(name, name === key ? plain(value) : [plain(value)]);
    else query.set(name, [before, plain(value)].flat());
  }
  return Object.fromEntries(query);
}

/** A flag or a number where the text says exactly that: "007" and "+65" stay text. */
function plain(value: string): unknown {
  if (value === 'true' || value === 'false') return value === 'true';
  return value !== '' && String(Number(value)) === value && isFinite(Number(value))
    ? Number(value)
    : value;
}

export async function readBytes(request: IncomingMessage, limit: number): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  try {
    // Reads to the end in any case: else the next request on this connection would get no reply.
    for await (const chunk of request as AsyncIterable<Buffer>) {
      size += chunk.length;
      if (size <= limit) chunks.push(chunk);
    }
  } catch {
    // The client went away; nobody reads this.
    refuse(400);
  }
  return size > limit ? refuse(413) : Buffer.concat(chunks);
}

export function readJson(bytes: Buffer, name = 'body'): Record<string, unknown> {
  if (bytes.length === 0) return {};
  let body: unknown;
  try {
    body = JSON.parse(bytes.toString());
  } catch {
    malformed(name);
  }
  return typeof body === 'object' && body !== null && !Array.isArray(body)
    ? { ...body }
    : malformed(name);
}

export function send(request: IncomingMessage, response: ServerResponse, reply: Reply): void {
  for (const [name, value] of Object.entries(reply.headers ?? {})) response.setHeader(name, value);
  if (reply.file) {
    sendFile(request, response, reply.status, reply.file);
  } else if (reply.body === undefined) {
    response.writeHead(reply.status, { 'Content-Length': 0 }).end();
  } else {
    const text = JSON.stringify(reply.body);
    response
      .writeHead(reply.status, {
        'Content-Type': 'application/json; charset=utf-8',
        'Content-Length': Buffer.byteLength(text),
      })
      .end(text);
  }
}

/** Players ask for parts of a video: `Range: bytes=0-`, `bytes=500-999` or `bytes=-500`. */
function sendFile(
  request: IncomingMessage,
  response: ServerResponse,
  status: number,
  { type, bytes }: File
): void {
  response.setHeader('Content-Type', type);
  response.setHeader('Accept-Ranges', 'bytes');
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
  if (status !== 200 || (!first && !last)) {
    response.writeHead(status, { 'Content-Length': bytes.length }).end(bytes);
    return;
  }
  const start = first ? Number(first) : Math.max(0, bytes.length - Number(last));
  const end = first && last ? Math.min(Number(last), bytes.length - 1) : bytes.length - 1;
  if (start > end) {
    response.writeHead(416, { 'Content-Range': `bytes */${bytes.length}` }).end();
    return;
  }
  response
    .writeHead(206, {
      'Content-Range': `bytes ${start}-${end}/${bytes.length}`,
      'Content-Length': end - start + 1,
    })
    .end(bytes.subarray(start, end + 1));
}
