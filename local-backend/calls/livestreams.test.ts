import { WebSocket } from 'ws';
import { runBackend } from '../testing';

const { ask, origin } = runBackend();
const MINUTE = 60_000;

const create = async (fields: object = {}) => {
  const body = { title: 'Sambal live', thumbnail: '', products: '[]', start_date: null, ...fields };
  return (await ask('POST live-streaming', { as: 1, body })).body;
};
const update = (id: number, body: object, as = 1) => ask(`POST live-streaming/${id}`, { as, body });
const get = async (id: number, as = 2) => (await ask(`GET live-streaming/${id}`, { as })).body;
const setClock = (clock: number) => ask('PATCH _test/settings', { body: { clock } });

/** Collects the realtime events; `seen()` waits for all that have been sent. */
async function listen() {
  const socket = new WebSocket(`${origin().replace('http', 'ws')}/app/local`);
  const events: { event: string; record: Record<string, unknown> }[] = [];
  let flushed = () => {};
  socket.on('message', (frame) => {
    const { event, data } = JSON.parse(String(frame));
    if (event === 'App\\Events\\Flush') flushed();
    else if (event.startsWith('App')) events.push({ event, record: JSON.parse(data)[0] });
  });
  await new Promise((done) => socket.once('message', done));
  return async () => {
    const all = new Promise<void>((done) => (flushed = done));
    await ask('POST _test/emit', { body: { event: 'Flush', data: '' } });
    await all;
    return events.splice(0);
  };
}

test('tells everyone of each change, but not what is only for one', async () => {
  const seen = await listen();
  const { id, token, channelName } = await create();
  expect(token).toEqual(expect.any(String));
  expect(await get(id)).not.toHaveProperty('token');
  await ask(`GET live-streaming-like/toggle?live_streaming_id=${id}&type=5`, { as: 2 });
  await ask(`GET live-streaming/generate-token?role=2&channelName=${channelName}`, { as: 2 });
  await ask(`GET live-streaming/generate-token?role=2&channelName=${channelName}`, { as: 2 });
  await ask(`GET live-streaming/increament-reactions/${id}`, { as: 2 });
  await ask('POST live-chat', { as: 2, body: { live_streaming_id: id, message: 'Hi' } });

  const events = await seen();
  const both = ['App\\Events\\LiveStreamUpdatedEn', 'App\\Events\\LiveStreamUpdatedId'];
  expect(events.map(({ event }) => event)).toEqual([
    ...both,
    ...both,
    ...both,
    'App\\Events\\LiveStreamReactions',
    'App\\Events\\LiveChatMessageCreated',
  ]);
  for (const { record } of events) {
    expect(record).not.toHaveProperty('token');
    expect(record).not.toHaveProperty('is_liked');
  }
  expect(events[5]?.record).toMatchObject({ likes_count: 1, highest_views: 1, user: { id: 1 } });
  expect(events[6]?.record).toEqual({ id, reactions: 1 });
  expect(events[7]?.record).toMatchObject({ message: 'Hi', user: { id: 2, name: 'Budi' } });
});

test('ends after 5 minutes without a heartbeat, and gets its recording', async () => {
  const { id } = await create();
  await update(id, { status: 2 });
  const ping = () => ask(`GET live-streaming/update-ping/${id}`, { as: 1 });
  await ping();
  await setClock(4 * MINUTE);
  await ping();
  await setClock(8 * MINUTE);
  await update(id, { status: 1 });
  expect(await get(id)).toMatchObject({ status: '2', recorded_file: null });
  await setClock(9 * MINUTE + 1000);
  while ((await get(id)).status === '2');
  expect(await get(id)).toMatchObject({ status: '3', recorded_file: null });
  await setClock(9 * MINUTE + 7000);
  while ((await get(id)).recorded_file === null);
  expect((await get(id)).recorded_file).toMatch(/\.mp4$/);
});

test('counts who watches at one time', async () => {
  const { id, channelName } = await create();
  const join = async (as: number) =>
    (await ask(`GET live-streaming/generate-token?role=2&channelName=${channelName}`, { as })).body;
  const { token } = await join(2);
  await join(3);
  await ask(`GET live-streaming/${id}/remove-users?token=${token}`, { as: 2 });
  await join(4);
  const { body: viewers } = await ask(`GET live-streaming/${id}/get-users`, { as: 1 });
  expect(viewers).toMatchObject([{ user: { id: 3 } }, { user: { id: 4 } }]);
  expect((await get(id)).highest_views).toBe(2);
});

test('lists private, ended and deleted streams only where they belong', async () => {
  const { id } = await create({ start_date: '2099-05-01 09:05:00+08:00' });
  const listedFor = async (as: number) => {
    const found = [
      (await ask('GET live-streaming/search?query=sambal&withReplay=true', { as })).body.data,
      (await ask('GET live-streaming/by-user/1?upcoming=true', { as })).body,
      (await ask('GET live-streaming?status=2', { as })).body,
      (await ask('GET live-streaming/by-user/1?past=true', { as })).body,
    ];
    return found.map((list) => list.some((one: { id: number }) => one.id === id));
  };
  expect((await get(id)).start_date).toBe('2099-05-01T09:05:00+08:00');
  expect(await listedFor(2)).toEqual([true, true, false, false]);
  await update(id, { type: 2, status: 2 });
  expect([await listedFor(1), await listedFor(2)]).toEqual([
    [true, false, true, false],
    [false, false, false, false],
  ]);
  expect((await get(id)).type).toBe(2);
  await update(id, { type: 1, status: 3, duration: 60 });
  await update(id, { status: 2, duration: 5, caption: 'Thanks!', publishToFeed: true });
  expect(await get(id)).toMatchObject({ status: '3', duration: 60, title: 'Sambal live' });
  expect(await listedFor(2)).toEqual([false, false, false, true]);
  const top = async () =>
    (await ask('GET feed?includeLiveStream=true', { as: 2 })).body.data[0]?.live_streaming_id;
  expect(await top()).toBe(id);

  expect((await ask(`GET live-streaming/delete/${id}`, { as: 2 })).status).toBe(403);
  expect((await ask(`GET live-streaming/delete/${id}`, { as: 1 })).status).toBe(200);
  expect(await top()).not.toBe(id);
  expect(await ask(`GET live-streaming/${id}`, { as: 1 })).toEqual({
    status: 200,
    body: undefined,
  });
  expect((await ask('GET live-streaming/77777', { as: 1 })).status).toBe(404);
});

test('lists what is live first, then the newest, and no plans of others without a date', async () => {
  const add = (id: number, user_id: number, status: string, hours: number | null) => {
    const time = hours === null ? null : new Date(Date.now() + hours * 3_600_000).toISOString();
    const stream = { title: 'Probe', thumbnail: '', type: 1, status, recorded_file: 'x', user_id };
    const began = status === '1' ? null : time;
    return ask(`POST _test/data/live-streaming/${id}`, {
      body: { ...stream, start_date: time, began },
    });
  };
  await add(901, 2, '3', -9);
  await add(902, 2, '2', -8);
  await add(903, 2, '1', null);
  await add(904, 2, '1', 24);
  await add(905, 2, '3', -4);
  const search = async (as: number): Promise<number[]> =>
    (await ask('GET live-streaming/search?query=probe', { as })).body.data.map(
      ({ id }: { id: number }) => id
    );
  expect(await search(1)).toEqual([902, 904, 905, 901]);
  expect(await search(2)).toEqual([902, 904, 905, 901, 903]);
});
