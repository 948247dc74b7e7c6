/*
 * These tests connect real Pusher and socket.io clients to a running back end and check what
 * reaches them when something is done over HTTP. The usual pattern is to connect, start listening
 * with `next`, trigger the event through `ask` or another socket, and then await the promise.
 * Listening has to come before the trigger, because an event that has already passed is not heard
 * again. Clients made by `connect` are put in `open`, which is emptied and disconnected after each
 * test.
 */
import Pusher from 'pusher-js';
import { io, type Socket } from 'socket.io-client';
import { runBackend } from './testing';

const { ask, token, origin } = runBackend();
const open: { disconnect(): unknown }[] = [];
// `splice(0)` empties the list as it hands the clients over, so none is disconnected again after
// the next test.
afterEach(() => open.splice(0).forEach((client) => client.disconnect()));

const next = <T = unknown>(socket: Socket, event: string) =>
  new Promise<T>((done) => socket.once(event, done));

/**
 * `forceNew` gives each client a connection of its own; socket.io would otherwise let several
 * share one, and a cut would hit them together. The short delays keep the tests from waiting for a
 * reconnect.
 */
function connect(path: string, auth: object = {}): Socket {
  const socket = io(`${origin()}${path}`, {
    transports: ['websocket'],
    forceNew: true,
    reconnectionDelay: 20,
    reconnectionDelayMax: 20,
    auth,
  });
  open.push(socket);
  return socket;
}

test('realtime events reach everyone, the one who caused them included', async () => {
  const { hostname, port } = new URL(origin());
  const client = new Pusher('local', {
    cluster: '',
    wsHost: hostname,
    wsPort: Number(port),
    forceTLS: false,
    enabledTransports: ['ws'],
  });
  open.push(client);
  const channel = client.subscribe('App.User.All');
  // Waits for the confirmation, so that the comment isn't made before the subscription stands.
  await new Promise((done) => channel.bind('pusher:subscription_succeeded', done));
  const event = new Promise((done) => channel.bind('App\\Events\\RecipeCommentCreated', done));
  const body = { recipe_id: 5, comment: 'Enak!' };
  const { body: comment } = await ask('POST recipe-comment/create', { as: 1, body });
  // The event carries a list of arguments, here just the comment, equal to what the call itself
  // returned.
  expect(await event).toEqual([comment]);
});

test('the chat lets in whom the token names, and sends only to members', async () => {
  // The token belongs to user 1 but the client claims to be user 2, so it is turned away.
  const stranger = connect('', { userId: '2', token: await token(1) });
  expect(await next<Error>(stranger, 'connect_error')).toMatchObject({ message: 'unauthorized' });

  const [ana, budi] = [
    connect('', { userId: '1', token: await token(1) }),
    connect('', { userId: '2', token: await token(2) }),
  ];
  await Promise.all([next(ana, 'connect'), next(budi, 'connect')]);
  // Makes Ana, user 1, an active member of room 900. Budi is given no such membership.
  await ask('POST _test/data/room-member/900:1', { body: { status: 'active' } });
  const seen: unknown[] = [];
  // Records whatever reaches Budi, under any name, so that a message sent to him by mistake would
  // show.
  budi.onAny((...event) => seen.push(event));
  const message = next(ana, 'room:900');
  await ask('POST _test/emit', { body: { room: 900, message: { _id: '1' } } });
  expect(await message).toEqual({ _id: '1' });
  expect(seen).toEqual([]);
});

test('a cut socket comes back by itself once the cut is over', async () => {
  const chat = connect('', { userId: '1', token: await token(1) });
  await next(chat, 'connect');
  // Starts to wait for `connect` only after the disconnect, so that it is the return that is
  // measured.
  const back = next(chat, 'disconnect').then(() => next(chat, 'connect'));
  const start = Date.now();
  await ask('POST _test/cut', { body: { channel: 'chat', user: 1, seconds: 1 } });
  await back;
  // The client tries again after some 20 ms, so a full second shows that it was kept out while the
  // cut lasted.
  expect(Date.now() - start).toBeGreaterThanOrEqual(1000);
  // Exactly one entry: the cut connection must be off the list and its successor on it.
  expect((await ask('GET _test/sockets')).body).toEqual([{ channel: 'chat', user_id: 1 }]);
});

test('pushes and opened links reach the devices that they are meant for', async () => {
  const start = async (device: string) => {
    const socket = connect('/device');
    await next(socket, 'connect');
    socket.emit('register', { token: device, platform: 'web' });
    return socket;
  };
  const phone = await start('phone-1');
  phone.emit('subscribe', 'Baking');
  // This ties the device to user 1. The socket registered before, so its user has to be looked up
  // anew, not remembered from the time it connected.
  await ask('POST user/1', { as: 1, body: { device_id: 'phone-1', device_type: 1 } });
  expect((await ask('GET _test/devices')).body).toEqual([
    { token: 'phone-1', platform: 'web', user_id: 1, topics: ['Baking'] },
  ]);

  const notification = { title: 'New', body: 'Bread' };
  // The same device is reached through its user, through a topic and by its own token.
  for (const to of [{ user: 1 }, { topic: 'Baking' }, { device: 'phone-1' }]) {
    const push = next(phone, 'push');
    await ask('POST _test/push', { body: { to, as: 'press', notification, data: { id: 5 } } });
    // Values in `data` arrive as text: the number 5 is received as "5".
    expect(await push).toEqual({ as: 'press', notification, data: { id: '5' } });
  }

  const link = next(phone, 'link');
  await ask('POST _test/link', { body: { user: 1, url: `${origin()}/l/to/Recipe%2F42` } });
  expect(await link).toMatchObject({ $deeplink_path: 'Recipe/42' });

  // A push sent as `start` is kept for the next start of the app, so it must reach the connection
  // that registers later with the same token.
  await ask('POST _test/push', { body: { to: { user: 1 }, as: 'start', notification } });
  phone.disconnect();
  const restarted = connect('/device');
  // Listens before it registers, because registering is what sends the pushes that wait.
  const kept = next(restarted, 'push');
  restarted.emit('register', { token: 'phone-1', platform: 'web' });
  expect(await kept).toMatchObject({ as: 'start', notification });
});

test('a malformed message is answered with what is wrong, and ends nothing', async () => {
  // Each malformed message is also reported on the terminal. The spy keeps that out of the test's
  // output and counts it below.
  const told = jest.spyOn(console, 'error').mockImplementation();
  const [device, video] = [
    connect('/device'),
    connect('/video', { userId: '1', token: await token(1) }),
  ];
  await Promise.all([next(device, 'connect'), next(video, 'connect')]);
  const cases: [socket: Socket, message: string, sent: unknown[], names: string][] = [
    [device, 'register', [{ token: null }], 'token'],
    [device, 'subscribe', [], 'topic'],
    [video, 'join', [null], 'join'],
    [video, 'join', [{ channel: 'live-sample-1', uid: 1, role: 'guest', token: '' }], 'role'],
    [video, 'signal', [], 'signal'],
    [video, 'layer', ['huge'], 'layer'],
  ];
  // Each answer must quote the name of the wrong field or message, such as `"token"`.
  for (const [socket, message, sent, names] of cases)
    expect(await socket.emitWithAck(message, ...sent)).toContain(`"${names}"`);
  expect(told).toHaveBeenCalledTimes(cases.length);
  told.mockRestore();

  // The last value isn't a function, so nobody waits for an answer, and the message must still be
  // handled.
  device.emit('subscribe', 'Baking', 'no function');
  // A token that can't be turned into text: code that tried to would throw while the client
  // connects.
  connect('', { userId: '1', token: { toString: null } });
  // An answer after both shows that the process still runs. A handler that returns nothing is
  // answered with null.
  expect(await device.emitWithAck('subscribe', 'Soup')).toBeNull();
});

test('a link that is followed opens in the app, or says that none is open', async () => {
  const follow = async () => (await fetch(`${origin()}/l/to/Recipe%2F42`)).text();
  // No device is connected yet, so there is no app to open the link in.
  expect(await follow()).toContain('open Vemora in another tab first');
  const phone = connect('/device');
  await next(phone, 'connect');
  const link = next(phone, 'link');
  expect(await follow()).toContain('go back to the tab that shows it');
  expect(await link).toMatchObject({ $deeplink_path: 'Recipe/42' });
});

test('browsers find each other in a live channel, and only with its own tokens', async () => {
  // Hides the outer `open`, but `connect` still adds the socket to that list, so it is
  // disconnected after the test.
  const open = async (user: number) => {
    const socket = connect('/video', { userId: String(user), token: await token(user) });
    await next(socket, 'connect');
    return socket;
  };
  // `channel` is set further down, which works because it is read only when `join` is called.
  const join = (socket: Socket, participant: object) =>
    socket.emitWithAck('join', { channel, ...participant });
  const { body: stream } = await ask('GET live-streaming/9', { as: 1 });
  const channel = stream.channelName;
  const { body: seat } = await ask(
    `GET live-streaming/generate-token?role=2&channelName=${channel}`,
    { as: 2 }
  );
  const [host, viewer] = [await open(1), await open(2)];
  // The token was given out for an audience seat, so it can't be used to join as host.
  expect(await join(viewer, { ...seat, role: 'host' })).toBe('unauthorized');
  expect(await join(viewer, { ...seat, role: 'audience' })).toBeNull();

  // Both listen before the host joins: the viewer is told of the newcomer, and the host of the
  // viewer who is already there.
  const told = next(viewer, 'joined');
  const found = next(host, 'joined');
  expect(await join(host, { token: stream.token, uid: 1, role: 'host' })).toBeNull();
  expect(await told).toEqual({ uid: 1, role: 'host' });
  expect(await found).toEqual({ uid: seat.uid, role: 'audience' });

  const signal = next(viewer, 'signal');
  host.emit('signal', { to: seat.uid, data: { offer: 1 } });
  // The sender names whom the signal is `to`; the receiver gets `from` in its place, and so knows
  // whom to answer.
  expect(await signal).toEqual({ from: 1, data: { offer: 1 } });
  const layer = next(host, 'layer');
  viewer.emit('layer', 'low');
  expect(await layer).toEqual({ from: seat.uid, layer: 'low' });

  const report = next(viewer, 'report');
  await ask('POST _test/video', { body: { user: 2, quality: 5 } });
  expect(await report).toEqual({ quality: 5 });

  const gone = next(viewer, 'offline');
  host.disconnect();
  expect(await gone).toEqual({ uid: 1, role: 'host' });
  // Whoever leaves stays listed, with the time in `left`. The viewer is still there, with the
  // layer it asked for.
  expect((await ask(`GET _test/video?channel=${channel}`)).body).toMatchObject([
    { user_id: 2, uid: seat.uid, role: 'audience', layers: ['low'], left: null },
    { user_id: 1, uid: 1, role: 'host', left: expect.any(String) },
  ]);

  const { body: sample } = await ask(
    'GET live-streaming/generate-token?role=2&channelName=live-sample-1',
    { as: 3 }
  );
  const other = await open(3);
  const film = next(other, 'joined');
  await join(other, { channel: 'live-sample-1', ...sample, role: 'audience' });
  // The host of a sample stream isn't connected, so the viewer is told of one that comes with a
  // film.
  expect(await film).toMatchObject({ uid: 15, role: 'host', film: expect.stringMatching('.mp4') });
});
