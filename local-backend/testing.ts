/** For tests: a running back end with fresh sample data before each test, and a way to call it. */
import axios from 'axios';
import { startBackend } from './server';

/** For plain requests. Node's own `fetch` would keep the test's process busy after its end. */
export const http = axios.create({
  validateStatus: null,
  responseType: 'arraybuffer',
  proxy: false,
});

interface Sent {
  /** Id of the user who calls. */
  as?: number;
  body?: unknown;
  headers?: Record<string, string>;
}

export function runBackend(options: { web?: string } = {}) {
  let backend: Awaited<ReturnType<typeof startBackend>>;
  beforeAll(async () => {
    backend = await startBackend({ port: 0, quiet: true, ...options });
  });
  beforeEach(() => ask('POST _test/reset'));
  afterAll(() => backend.close());

  /** `ask('GET recipe/5', { as: 1 })`; the body is parsed, undefined when it is empty. */
  async function ask(title: string, { as, body, headers }: Sent = {}) {
    const [method = 'GET', path = ''] = title.split(' ');
    const { status, data } = await http<Buffer>(`${backend.origin}/${path}`, {
      method,
      data: body === undefined ? undefined : JSON.stringify(body),
      headers: { ...(as && { Authorization: `Bearer ${await token(as)}` }), ...headers },
    });
    return { status, body: data.length > 0 ? JSON.parse(data.toString()) : undefined };
  }

  const token = async (userId: number): Promise<string> =>
    (await ask(`GET _test/token/${userId}`)).body.token;

  return { ask, token, origin: () => backend.origin };
}
