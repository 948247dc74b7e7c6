/** For tests: a running back end with fresh sample data before each test, and a way to call it. */
import { startBackend } from './server';

interface Sent {
  /** Id of the user who calls. */
  as?: number;
  body?: unknown;
  headers?: Record<string, string>;
}

export function runBackend() {
  let backend: Awaited<ReturnType<typeof startBackend>>;
  beforeAll(async () => {
    backend = await startBackend({ port: 0, quiet: true });
  });
  beforeEach(() => ask('POST _test/reset'));
  afterAll(() => backend.close());

  /** `ask('GET recipe/5', { as: 1 })`; the body is parsed, undefined when it is empty. */
  async function ask(title: string, { as, body, headers }: Sent = {}) {
    const [method = 'GET', path = ''] = title.split(' ');
    const response = await fetch(`${backend.origin}/${path}`, {
      method,
      body: body === undefined ? null : JSON.stringify(body),
      headers: { ...(as && { Authorization: `Bearer ${await token(as)}` }), ...headers },
    });
    const text = await response.text();
    return { status: response.status, body: text ? JSON.parse(text) : undefined };
  }

  const token = async (userId: number): Promise<string> =>
    (await ask(`GET _test/token/${userId}`)).body.token;

  return { ask, token, origin: () => backend.origin };
}
