/*
 * Drives the sign-in calls through the running backend and checks the replies as an app would see
 * them. Codes and links are picked up from the outbox that the backend exposes under `_test`, then
 * handed back in the next call. A returned token is checked by asking whom it belongs to. Steps
 * within a test build on each other, so their order matters. The tests themselves count on
 * starting from the same records: two of them expect 1000 as the id of the first new account.
 */
import { runBackend } from '../testing';

const { ask } = runBackend();

const post = (path: string, body: object) => ask(`POST ${path}`, { body });
/**
 * Takes the first entry, which relies on the outbox listing the newest message first.
 */
const lastCode = async (to: string) => (await ask(`GET _test/outbox?to=${to}`)).body[0];
const laterBy = (minutes: number) =>
  ask('PATCH _test/settings', { body: { clock: minutes * 60_000 } });
/**
 * Uses the token for a real call, which proves more than a 200 from signing in: the token works
 * and belongs to the expected account.
 */
const whoIs = async ({ token }: { token: string }) =>
  (await ask('GET user/me', { headers: { Authorization: `Bearer ${token}` } })).body;

test('a code signs in once, for five minutes, and makes the account of a new address', async () => {
  const email = 'new@example.com';
  await post('auth/send-otp', { email });
  const { code: otp } = await lastCode(email);
  expect(otp).toMatch(/^\d{4}$/);
  // The code is random, so the wrong one is chosen to differ from it: "0000" is tried unless that
  // is the code, and then "1111".
  const wrong = otp === '0000' ? '1111' : '0000';
  expect((await post('auth/verify-otp', { email, otp: wrong })).status).toBe(400);
  // The failed guess before this must not use up the code.
  const first = await post('auth/verify-otp', { email, otp });
  expect(await whoIs(first.body)).toMatchObject({ id: 1000, name: 'User1000', email, blocked: [] });
  expect((await post('auth/verify-otp', { email, otp })).status).toBe(400);

  await post('auth/send-otp', { email });
  const late = await lastCode(email);
  // Six minutes is past the limit of five, so this code is refused although nobody has used it.
  await laterBy(6);
  expect((await post('auth/verify-otp', { email, otp: late.code })).status).toBe(400);
});

test('a phone waits a minute for its next code', async () => {
  const mobile = '65-80000005';
  expect((await post('auth/send-otp', { mobile })).body).toEqual({ time_remaining: 60 });
  const refused = await post('auth/send-otp', { mobile });
  expect(refused.status).toBe(429);
  // Some real seconds may pass between the two calls, so the test accepts a little less than 60.
  expect(refused.body.time_remaining).toBeGreaterThan(55);
  const { code: otp } = await lastCode(mobile);
  expect(otp).toMatch(/^\d{6}$/);
  // An id below 1000 shows that the number was matched to an existing account and no new one was
  // made.
  expect(await whoIs((await post('auth/verify-otp', { mobile, otp })).body)).toMatchObject({
    id: 5,
  });
  await laterBy(1);
  expect((await post('auth/send-otp', { mobile })).status).toBe(200);
});

test('a phone is the same with the 0 that its number has within the country', async () => {
  // Both spellings come down to 6281234567890, the form in which accounts are compared.
  for (const mobile of ['62-081234567890', '62-81234567890']) {
    await post('auth/send-otp', { mobile });
    const { code: otp } = await lastCode(mobile);
    expect(await whoIs((await post('auth/verify-otp', { mobile, otp })).body)).toMatchObject({
      id: 10,
    });
    // The two spellings share one waiting time, so without this step the second request would get
    // 429.
    await laterBy(1);
  }
});

test('every other way in knows whom to let in', async () => {
  // The rows run in order against the same records. The ids 1000 and 1001 depend on that order,
  // and the repeated Apple row shows that a second sign-in finds the account made by the first.
  const cases: [path: string, body: object, status: number, id?: number][] = [
    ['auth/login', { email: 'ana@example.com', password: 'secret123' }, 200, 1],
    ['auth/login', { email: 'ana@example.com', password: 'wrong' }, 401],
    ['auth/login', { email: 'nobody@example.com', password: 'secret123' }, 401],
    ['auth/login', { email: 'hadi@example.com', password: 'secret123' }, 422],
    ['auth/oauth', { provider: 'google', token: 'local:farah@example.com' }, 200, 6],
    ['auth/oauth', { provider: 'facebook', token: 'local:farah@example.com' }, 422],
    ['auth/oauth', { provider: 'google', token: 'farah@example.com' }, 400],
    ['auth/oauth', { provider: 'google', token: 'local:new@example.com' }, 200, 1000],
    ['auth/apple', { apple_id: 'apple-1', email: '' }, 200, 1001],
    ['auth/apple', { apple_id: 'apple-1', email: '' }, 200, 1001],
    ['auth/apple', { apple_id: 'apple-2', email: 'ana@example.com' }, 422],
  ];
  for (const [path, body, status, id] of cases) {
    const reply = await post(path, body);
    // Path and body are compared along with the status so that a failure shows which row it was.
    expect([path, body, reply.status]).toEqual([path, body, status]);
    if (id) expect(await whoIs(reply.body)).toMatchObject({ id });
  }
});

test('a forgotten password is replaced through the mailed link, once', async () => {
  const email = 'ana@example.com';
  const link = await post('_local/links', {
    data: { email },
    controlParams: { $deeplink_path: 'Reset Password' },
  });
  await post('password/forgot', { email, link: link.body.url });
  const sent = await lastCode(email);
  const opened = await ask(`GET _local/links?url=${encodeURIComponent(sent.link)}`);
  expect(opened.body).toMatchObject({ $deeplink_path: 'Reset Password', email, code: sent.code });

  const reset = { token: sent.code, password: 'better456' };
  // An empty token is refused and leaves the mailed code unused, so the next reset still succeeds.
  expect((await post('password/reset', { ...reset, token: '' })).status).toBe(422);
  expect((await post('password/reset', reset)).status).toBe(200);
  expect((await post('password/reset', reset)).status).toBe(422);
  expect((await post('auth/login', { email, password: 'better456' })).status).toBe(200);
});

test('signing out ends the token', async () => {
  const { token } = (await ask('GET _test/token/1')).body;
  const headers = { Authorization: `Bearer ${token}` };
  expect((await ask('POST auth/logout', { headers })).status).toBe(200);
  expect((await ask('GET user/me', { headers })).status).toBe(401);
  // The token is already gone, so signing out again is refused like any other call with it.
  expect((await ask('POST auth/logout', { headers })).status).toBe(401);
});
