/** The back end's process: one port for its calls, files, sockets, levers and the built web app. */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { api, callerOf, isOpenArea } from './api';
import { openBackend, type Backend, type Logged } from './backend';
import { Refusal } from './call';
import { findFault, spoil } from './faults';
import { getFile, LARGEST_UPLOAD, putFile } from './files';
import { readAddress, readBytes, readJson, send, type Reply } from './http';
import { webPage, welcome } from './pages';
import { decode } from './routes';
import { openSockets } from './sockets';
import { webApp } from './webApp';

/**
 * In bytes, and for every body except uploads, which have the limit `LARGEST_UPLOAD`.
 */
const LARGEST_JSON = 10 * 1024 * 1024;

interface Options {
  port: number;
  host?: string | undefined;
  /** The address that others reach it at, when that isn't this machine's own. */
  origin?: string | undefined;
  /** Folder of the built web app. */
  web?: string | undefined;
  quiet?: boolean | undefined;
}

/**
 * Resolves once the port is open, and rejects if it can't be opened, for instance because it is in
 * use. The caller gets the origin and a `close` to await.
 */
export async function startBackend({ port, host = '127.0.0.1', origin, web, quiet }: Options) {
  // With a short one, clients could send a request just as the server closes the idle connection.
  const server = createServer({ keepAliveTimeout: 60_000 });
  await new Promise<void>((done, fail) => server.once('error', fail).listen(port, host, done));
  const address = server.address();
  // With port 0 the system picks a free one, so the real number is read back from the server
  // before the origin is built from it.
  const ownPort = typeof address === 'object' && address ? address.port : port;
  const tell = quiet ? () => {} : console.log;
  const backend = openBackend(origin ?? `http://127.0.0.1:${ownPort}`, tell);
  const answer = answerer(backend, web);
  server.on('request', (request, response) => void answer(request, response));
  openSockets(server, backend);
  greet(backend, tell);

  return {
    origin: backend.origin,
    async close() {
      backend.close();
      // `server.close` waits until the open connections have ended, and clients keep theirs alive
      // for up to a minute. Cutting them first lets it finish at once.
      server.closeAllConnections();
      await new Promise((done) => server.close(done));
    },
  };
}

function greet({ origin, store }: Backend, tell: (line: string) => void): void {
  const people = store.user.filter((user) => user.confirmed && user.sources.includes('email'));
  const [one, other] = people.map((user) => user.email);
  tell(`The back end listens at ${origin}`);
  tell(`  Sign in as ${one}, ${other} or any address of your own: each code appears here.`);
  tell('  What is entered is kept until you stop it with Ctrl+C.');
}

/**
 * Builds the listener for requests. The inner `answer` finds the reply; the function returned sets
 * the headers, settles what was thrown, and sends.
 */
function answerer(backend: Backend, web: string | undefined) {
  const { call, exists } = api(backend);
  const openWebApp = web === undefined ? null : webApp(web);

  const answer = async (request: IncomingMessage, method: string): Promise<Reply | null> => {
    const { path, query } = readAddress(request.url ?? '');
    // The web app is asked before the API, and a null from it passes the request on. Without a web
    // app, only the empty path has a page here. These requests return before they are logged.
    if (method === 'GET' && !isOpenArea(path)) {
      const page = openWebApp ? await openWebApp(request, path) : path === '' ? welcome : null;
      if (page) return page;
    }

    const token = /^Bearer (\S+)$/.exec(request.headers.authorization ?? '')?.[1] ?? '';
    // The log entry starts with what is known before the body is read. `body` and `status` are
    // filled in below, on this same object.
    const entry: Logged = {
      n: backend.requests.length + 1,
      at: backend.now().toISOString(),
      method,
      path: decode(path),
      query,
      headers: request.headers,
      body: null,
      user_id: callerOf(backend, token)?.id ?? null,
      exists: exists(method, path),
      status: null,
    };
    const isLever = path.startsWith('_test/');
    // Logged before the body and the reply are there, so that a request still held by a fault is
    // listed too, with status null. Levers stay out, so reading the log doesn't lengthen it.
    if (!isLever) backend.requests.push(entry);

    const isUpload = method === 'PUT' && path.startsWith('files/');
    const bytes = await readBytes(request, isUpload ? LARGEST_UPLOAD : LARGEST_JSON);
    const body = isUpload ? {} : readJson(bytes);
    // The log keeps only the size of an upload: a picture of 2048 bytes is logged as 2048.
    entry.body = isUpload ? bytes.length : body;
    // A function, so that a fault can decide when the call is carried out, or whether it is at
    // all. It settles its own errors, so a refusal comes back as a reply and its status reaches
    // the log.
    const carryOut = () =>
      settle(async () => {
        if (isUpload) return putFile(backend, path, query['ticket'], bytes);
        if (method === 'GET' && /^(files|cdn)\//.test(path)) return getFile(backend, decode(path));
        if (method === 'GET' && /^(web|l)\//.test(path)) return webPage(backend, path);
        const language = request.headers['language'] === 'id' ? 'id' : 'en';
        return { status: 200, body: call({ method, path, query, body, token, language }) };
      });
    // Faults are matched against the entry, so this has to come after its body is set. Levers are
    // exempt: a fault on every path could otherwise never be released.
    const fault = isLever ? undefined : findFault(backend.faults, entry);
    const reply = fault ? await spoil(fault, carryOut) : await carryOut();
    entry.status = reply?.status ?? null;
    return reply;
  };

  return async (request: IncomingMessage, response: ServerResponse): Promise<void> => {
    // Set before any answer is sought, so that refusals carry these headers as well and pages can
    // read them.
    allowOtherPages(request, response);
    response.setHeader('Cache-Control', 'no-store');
    // HEAD is answered like GET. Node leaves the body out when it sends the reply.
    const method = request.method === 'HEAD' ? 'GET' : (request.method ?? '');
    // Preflights end here, before the token check and the log, because browsers send them without
    // credentials. The outer `settle` catches what is thrown before `carryOut`, such as a body
    // that is too large.
    const reply = await settle(async () =>
      method === 'OPTIONS' ? { status: 204 } : answer(request, method)
    );
    if (reply) send(request, response, reply);
    // Sends some text: browsers repeat a request whose connection closes without a reply.
    else request.socket.end('This connection is cut.');
  };
}

/** Turns a refusal into its reply. Anything else that is thrown is a fault of the back end. */
async function settle(work: () => Promise<Reply | null>): Promise<Reply | null> {
  try {
    // The `await` is needed: a promise returned without it would reject outside this `try`.
    return await work();
  } catch (error) {
    if (error instanceof Refusal) return { status: error.status, body: error.body };
    console.error(error);
    return { status: 500, body: { message: 'The back end has a fault, see its terminal.' } };
  }
}

/**
 * CORS. Files and services allow every origin, because browsers cache their replies and reuse them
 * for pages of other origins. The API names the origin: requests with credentials need that.
 */
function allowOtherPages({ headers, url = '' }: IncomingMessage, response: ServerResponse): void {
  if (isOpenArea(readAddress(url).path)) {
    response.setHeader('Access-Control-Allow-Origin', '*');
  } else if (headers.origin !== undefined) {
    response.setHeader('Access-Control-Allow-Origin', headers.origin);
    response.setHeader('Access-Control-Allow-Credentials', 'true');
    // The reply depends on who asks, so caches must keep one for each origin.
    response.setHeader('Vary', 'Origin');
  }
  const { 'access-control-request-method': method, 'access-control-request-headers': names = '' } =
    headers;
  // Only a preflight names the method it asks for, so other requests are done here.
  if (method === undefined) return;
  response.setHeader('Access-Control-Allow-Methods', method);
  response.setHeader('Access-Control-Allow-Headers', names);
  // In seconds: browsers may reuse the answer to a preflight for ten minutes.
  response.setHeader('Access-Control-Max-Age', '600');
}
