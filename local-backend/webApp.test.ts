/*
 * Checks over real HTTP which requests get a file, the app's page, the API or a 404, and what
 * browsers may cache. A tiny made-up build is written to a temporary folder while this module
 * loads, before the hooks of `runBackend` start a server on it. The folder is removed after the
 * tests.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { http, runBackend } from './testing';

const folder = mkdtempSync(join(tmpdir(), 'web-app-'));
mkdirSync(join(folder, 'js'));
writeFileSync(join(folder, 'index.html'), '<h1>App</h1>');
// The 32 hexadecimal digits make the server take this for a file with a hash in its name.
writeFileSync(join(folder, 'js/index-0123456789abcdef0123456789abcdef.js'), 'start()');
afterAll(() => rmSync(folder, { recursive: true }));

const { origin, token } = runBackend({ web: folder });

test('serves the app where a browser opens a page, and the API where the app calls', async () => {
  const page = { Accept: 'text/html,application/xhtml+xml,*/*;q=0.8' };
  const call = { Accept: 'application/json, text/plain, */*' };
  // The text is given only where the body matters. An empty path gets the page even with the
  // headers of a call.
  const cases: [path: string, headers: Record<string, string>, status: number, text?: string][] = [
    ['', call, 200, '<h1>App</h1>'],
    ['recipe/5', page, 200, '<h1>App</h1>'],
    ['user/me', call, 401],
    ['user/me', { ...call, Authorization: `Bearer ${await token(1)}` }, 200],
    ['js/index-0123456789abcdef0123456789abcdef.js', call, 200, 'start()'],
    ['js/old.js', page, 404],
    ['..%2f..%2fetc/hosts.txt', page, 404],
    ['web/nonsense', page, 404],
  ];
  for (const [path, headers, status, text] of cases) {
    const reply = await http<Buffer>(`${origin()}/${path}`, { headers });
    // Compared together with the path, so that a failure shows which case it was.
    expect([path, reply.status]).toEqual([path, status]);
    if (text) expect(reply.data.toString()).toBe(text);
  }
});

test('lets browsers keep only files whose name changes with their content', async () => {
  const kept = async (path: string) => (await http(`${origin()}/${path}`)).headers['cache-control'];
  expect(await kept('')).toBe('no-cache');
  expect(await kept('js/index-0123456789abcdef0123456789abcdef.js')).toContain('immutable');
});
