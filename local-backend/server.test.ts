/*
 * These tests start a back end through `runBackend` and check its HTTP side from outside: which
 * status a request ends with, what its reply, page or headers hold, and what the log keeps. Most
 * calls go through `ask`, which takes a method with a path and, as `as`, the id of the user who
 * calls. Pages, preflights and raw bodies go through `http` to `origin()` instead. Faults are set
 * by calls to `_test/faults` and then spoil later requests that match, so a test sets its fault
 * first.
 */
import { Agent } from 'node:http';
import { http, runBackend } from './testing';

const { ask, origin } = runBackend();

/**
 * The fields of a recipe apart from its name, which the page test adds for each recipe it creates.
 */
const recipeForm = {
  ...{ images: [], preptime: 1, cookingtime: 1, servings: 1, instructions: [] },
  ...{ instructions_headers: '', cuisines: '', meals: '', occasions: '', feelings: '' },
  ...{ common_ingredients: '', equipment: '', sellers: '' },
};

test('sends bad requests away with the right status', async () => {
  // The third value is the caller's user id, and undefined means that nobody is signed in. The
  // same unknown path gives 401 without a user and 404 with one. `recipe/1%2Fdelete` has an
  // encoded slash, which must not act as a separator and lead to another route.
  const cases: [status: number, title: string, as?: number | undefined, body?: unknown][] = [
    [401, 'GET recipe/1'],
    [401, 'GET nonsense'],
    [404, 'GET nonsense', 1],
    [404, 'GET recipe/1x', 1],
    [404, 'GET recipe/', 1],
    [404, 'GET recipe/1%2Fdelete', 1],
    [404, 'PUT user/me', 1],
    [404, 'GET geo/nonsense'],
    [404, 'GET files/recipe/missing.jpg'],
    [400, 'GET user/search?page=0', 1],
    [400, 'GET user/search?page=two', 1],
    [400, 'POST auth/email/check', undefined, ['ana@example.com']],
    [400, 'POST auth/email/check', undefined, {}],
    [403, 'POST user/2', 1, { name: 'Not Budi' }],
  ];
  for (const [status, title, as, body] of cases) {
    // Spreading undefined adds nothing, so `as` is left out altogether for a caller who isn't
    // signed in.
    const reply = await ask(title, { ...(as && { as }), body });
    // The title stands on both sides so that a failure shows which case it was.
    expect([title, reply.status]).toEqual([title, status]);
  }
  // The 403 above must also have left the record as it was.
  expect((await ask('GET user/2', { as: 1 })).body.name).toBe('Budi');
});

test('says what was wrong with a request', async () => {
  // Each message has to name the field at fault. `constructor` is in the list because every plain
  // object inherits that name, so a careless lookup among the settings would find it.
  const cases: [title: string, body: unknown, field: string][] = [
    ['GET user/search?page=two', undefined, 'page'],
    ['GET recipe/search?meals[]=lunch', undefined, 'meals'],
    ['POST recipe-comment/create', { recipe_id: 1 }, 'comment'],
    ['POST recipe/create', { recipe: { images: [], instructions_headers: 'x' } }, 'headers'],
    ['POST _local/links', { controlParams: { $desktop_url: '//x' } }, 'desktop_url'],
    ['POST _test/faults', { path: 'user/me', status: 9999 }, 'status'],
    ['PATCH _test/settings', { clock: 'x' }, 'clock'],
    ['PATCH _test/settings', { constructor: 1 }, 'constructor'],
  ];
  for (const [title, body, field] of cases) {
    const reply = await ask(title, { as: 1, body });
    expect([title, reply]).toMatchObject([title, { status: 400 }]);
    expect(reply.body.message).toContain(field);
  }
  // The fault for `user/me` with status 9999 was refused, so it must not have been stored and
  // spoil this call.
  expect((await ask('GET user/me', { as: 1 })).status).toBe(200);
});

test('refuses a body that is too large, and still answers on its connection', async () => {
  // One socket that is kept alive makes the requests queue up and share a connection for as long
  // as the server leaves it open.
  const httpAgent = new Agent({ keepAlive: true, maxSockets: 1 });
  // `maxBodyLength` lifts the client's own limit, so that the server's is the one tested. The
  // timeout turns a connection that hangs into a failure.
  const send = async (data: string) =>
    (
      await http.post(`${origin()}/auth/email/check`, data, {
        httpAgent,
        maxBodyLength: Infinity,
        timeout: 5000,
      })
    ).status;
  // 11 MiB is just above the 10 MiB that `LARGEST_JSON` allows for a body that isn't an upload.
  expect(await send('x'.repeat(11 * 1024 * 1024))).toBe(413);
  // 400 is the right answer to an object without an email. It shows that each request was read
  // from its own start, and not from what was left of the large body.
  expect([await send('{}'), await send('{}')]).toEqual([400, 400]);
  httpAgent.destroy();
});

test('shows a web page for all that has one', async () => {
  const read = async (path: string) => {
    const { status, data } = await http<Buffer>(`${origin()}/web/${path}`);
    return [path, status, data.toString()] as const;
  };
  // Pages that say "any more" are expected with status 200 too, unlike the unknown paths below,
  // which give 404.
  const pages: [path: string, shows: string][] = [
    ['events/1', 'Pound the spice paste'],
    ['events/5/group', 'Welcome to the group'],
    ['brand/1', 'Kecap Manis'],
    ['brand/1/1', 'black soybeans'],
    ['grocer/1/cart/43', 'intent://cart/43'],
    ['recipe/1', 'Nasi Goreng'],
    ['recipe/30', 'any more'],
    ['recipe/23', '/files/recipe/gado-gado.jpg'],
    ['review/20', 'Sent too early'],
    ['review/16', 'to/Question/16'],
    ['livestream/8', 'any more'],
  ];
  for (const [path, shows] of pages)
    expect(await read(path)).toEqual([path, 200, expect.stringContaining(shows)]);
  for (const path of ['constructor', 'events/77777', 'brand/1/77777'])
    expect((await read(path))[1]).toBe(404);

  // Recipes of one name have a page each, and so have names without letters.
  const { body: sample } = await ask('GET recipe/1', { as: 1 });
  // The first name is taken by a sample recipe, the bowl comes twice and has no letters, and "5"
  // could be mistaken for an id. Each slug must still lead to its own recipe.
  for (const recipename of [sample.recipename, '🍜', '🍜', '5']) {
    const body = { recipe: { ...recipeForm, recipename }, ingredients: [] };
    const { id, url_slug } = (await ask('POST recipe/create', { as: 2, body })).body;
    const path = `recipe/${encodeURIComponent(url_slug)}`;
    // The closing quote makes the id match as a whole: `Recipe/100"` isn't found in
    // `Recipe/1001"`.
    expect(await read(path)).toEqual([path, 200, expect.stringContaining(`Recipe/${id}"`)]);
  }
});

test('lets pages of other addresses call it, with credentials only where they are needed', async () => {
  const preflight = (path: string) =>
    http(`${origin()}/${path}`, {
      method: 'OPTIONS',
      headers: {
        Origin: 'http://phone.example',
        'Access-Control-Request-Method': 'POST',
        'Access-Control-Request-Headers': 'authorization,channel,language',
      },
    });
  const api = (await preflight('recipe/create')).headers;
  expect(api['access-control-allow-origin']).toBe('http://phone.example');
  expect(api['access-control-allow-credentials']).toBe('true');
  expect(api['access-control-allow-headers']).toBe('authorization,channel,language');
  // Paths under `files/` are an open area, so they get the wildcard in place of the caller's
  // origin.
  expect((await preflight('files/uploads/a.jpg')).headers['access-control-allow-origin']).toBe('*');

  // Without a token this call is refused, yet the reply needs the header as well: a browser would
  // otherwise hide the status from the page.
  const refused = await http(`${origin()}/user/me`, {
    headers: { Origin: 'http://phone.example' },
  });
  expect(refused.headers['access-control-allow-origin']).toBe('http://phone.example');
});

test('keeps a log of requests, each with what was sent and how it ended', async () => {
  // Query values are read by their form: `ids[]` gathers a list, digits become numbers and `true`
  // a boolean. `007` stays text, since a number would lose its zeros.
  await ask('GET user/search?query=budi&ids[]=1&ids[]=2&paginate=true&code=007', { as: 2 });
  await ask('POST user/2', { as: 1, body: { name: 'x' } });
  const { body: log } = await ask('GET _test/requests?path=user/*');
  // For arrays `toMatchObject` compares the length too, so the log must hold exactly these two.
  // Calls to `_test/` are not logged.
  expect(log).toMatchObject([
    {
      path: 'user/search',
      query: { query: 'budi', ids: [1, 2], paginate: true, code: '007' },
      user_id: 2,
      status: 200,
    },
    { method: 'POST', path: 'user/2', body: { name: 'x' }, user_id: 1, status: 403 },
  ]);
  expect((await ask('GET _test/requests?user=2')).body).toHaveLength(1);
});

describe('faults', () => {
  const set = async (fault: object) =>
    (await ask('POST _test/faults', { body: fault })).body.fault as number;
  const status = async (title: string, body?: unknown) =>
    (await ask(title, { as: 1, body })).status;

  test('spoil as many answers as they should, of the requests that match', async () => {
    await set({ path: 'user/*', match: { page: 2 }, skip: 1, times: 2, status: 500 });
    const seen = [];
    // Page 1 doesn't match and isn't counted. Of the four requests for page 2, the first is
    // skipped, the next two are spoiled and the last is answered as usual.
    for (const page of [2, 1, 2, 2, 2]) seen.push(await status(`GET user/search?page=${page}`));
    expect(seen).toEqual([200, 200, 500, 500, 200]);
  });

  test('keep the call from being carried out, or not', async () => {
    // Without `after`, the fault replaces the call: the client gets 503 and the name stays Ana.
    await set({ path: 'user/1', status: 503 });
    expect(await status('POST user/1', { name: 'Anna' })).toBe(503);
    expect((await ask('GET user/2', { as: 1 })).body.name).toBe('Budi');
    expect((await ask('GET user/me', { as: 1 })).body.name).toBe('Ana');

    // With `after`, the call is carried out first and only its reply is lost, so the client sees
    // an error although the name has changed.
    await set({ path: 'user/1', drop: true, after: true });
    await expect(ask('POST user/1', { as: 1, body: { name: 'Anna' } })).rejects.toThrow();
    expect((await ask('GET user/me', { as: 1 })).body.name).toBe('Anna');
  });

  test('hold requests until they are released', async () => {
    const fault = await set({ path: 'geo/**', hold: true });
    let done = false;
    const held = ask('GET geo/v1/ip/country.json').finally(() => (done = true));
    // A whole other request goes through first, which gives the held one time to finish if it
    // weren't really held.
    await ask('GET user/me', { as: 1 });
    expect(done).toBe(false);
    await ask(`POST _test/faults/${fault}/release`);
    expect((await held).body).toEqual({ country: 'SG' });

    // A fault released before any request met it must hold nothing back afterwards.
    const early = await set({ path: 'geo/**', hold: true });
    await ask(`POST _test/faults/${early}/release`);
    expect((await ask('GET geo/v1/ip/country.json')).body).toEqual({ country: 'SG' });
  });
});
