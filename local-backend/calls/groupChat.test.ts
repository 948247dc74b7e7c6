import type { ChatMessage } from '../../app/models/records';
import { runBackend } from '../testing';

const { ask } = runBackend();

const room = {
  name: 'Sourdough',
  description: ['Bread'],
  picture: '',
  purposes: ['Learn', 'Chat'],
};
const text = (caption: string) => [{ type: 'text', meta: { caption }, tags: [] }];

/** A new room of user 1 with these members. */
async function createRoom(...members: number[]): Promise<number> {
  const body = { ...room, members: members.map((id) => ({ id })) };
  expect((await ask('POST v1/gc/rooms', { as: 1, body })).status).toBe(200);
  return (await ask('GET _test/data/room')).body.at(-1).id;
}
const post = (title: string, as: number, body: object) =>
  ask(`${title.includes(' ') ? '' : 'POST '}v1/gc/${title}`, { as, body });
const say = (roomId: number, as: number, caption: string) =>
  post('rooms/messages', as, { roomId: String(roomId), contents: text(caption) });
const detail = async (roomId: number, as: number) =>
  (await ask(`GET v1/gc/users/rooms/${roomId}`, { as })).body;
/** What a member reads: texts, and who an announcement is about. */
const read = async (roomId: number, as: number) => {
  const { messages } = (await ask(`GET v1/gc/rooms/${roomId}/messages`, { as })).body;
  return messages.map(({ contents: [{ meta }] }: ChatMessage) =>
    'users' in meta ? meta.users.map((user) => user.id) : meta.caption
  );
};

test('a new member is invited until onboarded, and has unread messages until reading', async () => {
  const id = await createRoom(2, 11);
  expect(await detail(id, 2)).toMatchObject({
    title: 'Sourdough',
    memberCount: 3,
    invitedCount: 2,
    member: { role: 'member', status: 'active', unread: 0 },
  });
  expect(await read(id, 2)).toEqual([['2', '11']]);
  await post(`users/rooms/${id}/onboard`, 2, { purposes: ['Chat'] });
  await say(id, 1, 'Hello');
  expect(await detail(id, 2)).toMatchObject({
    invitedCount: 1,
    member: { unread: 1, onboard: { group: { purposes: ['Chat'] } } },
  });
  expect((await detail(id, 1)).member.unread).toBe(0);
  await post('users/last-read', 2, { roomId: String(id) });
  const [newest] = (await ask('GET v1/gc/users/joined-rooms', { as: 2 })).body.rooms;
  expect(newest).toMatchObject({ id: String(id), member: { unreadCount: 0 } });
});

test('who was removed reads up to the removal, and can be added again', async () => {
  const id = await createRoom(2);
  await say(id, 2, 'Before');
  await post('rooms/remove-member', 1, { roomId: String(id), memberId: '2' });
  await ask('PATCH _test/settings', { body: { clock: 1000 } });
  await say(id, 1, 'After');
  expect(await read(id, 2)).toEqual([['2'], 'Before', ['2']]);
  expect((await say(id, 2, 'Let me in')).status).toBe(403);
  expect((await detail(id, 2)).member).toMatchObject({ status: 'removed', removed: {} });

  await post('rooms/members/add', 1, { roomId: String(id), members: [{ id: '2' }] });
  expect(await read(id, 2)).toEqual([['2'], 'After', ['2'], 'Before', ['2']]);
  expect((await detail(id, 2)).member).toEqual({ role: 'member', status: 'active', unread: 0 });
});

test('lets only those act who may', async () => {
  const id = await createRoom(2, 11);
  const roomId = String(id);
  await post('rooms/admin/assign', 1, { roomId, memberId: '11' });
  const messageId = (await say(id, 1, 'Rules')).body.data._id;
  await post('rooms/request', 14, { roomId, waNumber: { ext: 65, number: 91234567 } });

  const cases: [title: string, body: object, allowed: (0 | 1)[]][] = [
    ['rooms/messages/pin', { messageId }, [0, 0, 1, 1]],
    ['rooms/members/add', { members: [] }, [0, 0, 1, 1]],
    [`rooms/${id}/accept`, { memberId: '77' }, [0, 0, 1, 1]],
    ['rooms/remove-member', { memberId: '77' }, [0, 0, 1, 1]],
    ['rooms/admin/assign', { memberId: '77' }, [0, 0, 0, 1]],
    ['rooms/messages', { contents: text('Hi') }, [0, 1, 1, 1]],
    ['DELETE rooms/messages', { messageId, for: 'everyone' }, [0, 0, 1, 1]],
  ];
  for (const [title, body, allowed] of cases) {
    const [method, path] = title.includes(' ') ? title.split(' ') : ['POST', title];
    const may = [];
    for (const as of [14, 2, 11, 1]) {
      const { status } = await ask(`${method} v1/gc/${path}`, { as, body: { roomId, ...body } });
      may.push(status === 403 ? 0 : 1);
    }
    expect([title, may]).toEqual([title, allowed]);
  }
  expect((await ask(`GET v1/gc/rooms/${id}/messages`, { as: 14 })).status).toBe(403);
  expect((await post('rooms', 2, { ...room, members: [] })).status).toBe(403);
  expect((await post('rooms/remove-member', 11, { roomId, memberId: '1' })).status).toBe(403);
});

test('requests to join wait for an admin; a refusal tells why', async () => {
  const id = await createRoom(2);
  const roomId = String(id);
  const request = () =>
    post('rooms/request', 14, { roomId, waNumber: { ext: 65, number: 91234567 } });
  const requests = async () =>
    (await ask(`GET v1/gc/users/rooms/${id}/requests?page=1&perPage=10`, { as: 1 })).body.requests;
  await request();
  await request();
  expect(await requests()).toMatchObject([{ id: '14', phone: { ext: 65, number: 91234567 } }]);
  expect((await ask(`GET v1/gc/rooms/${id}`, { as: 14 })).body.hasRequested).toBe(true);

  await post(`rooms/${id}/reject`, 1, { memberId: '14', reason: 'Full' });
  const [notification] = (await ask('GET notification-log', { as: 14 })).body.data;
  expect(notification).toMatchObject({ type: 17, title: 'Sourdough', body: 'Full' });
  expect((await ask(`GET v1/gc/rooms/${id}`, { as: 14 })).body.hasRequested).toBe(false);

  await request();
  await post(`rooms/${id}/accept`, 1, { memberId: '14' });
  expect(await requests()).toEqual([]);
  expect(await read(id, 14)).toEqual([['14'], ['2']]);
});

test('a deleted message is gone for oneself or for everyone, also from the pinned ones', async () => {
  const id = await createRoom(2);
  const roomId = String(id);
  const messageId = (await say(id, 2, 'Oops')).body.data._id;
  await post('rooms/messages/pin', 1, { roomId, messageId });
  const pinned = async (as: number) =>
    (await ask(`GET v1/gc/rooms/${id}/messages/pinned`, { as })).body.messages.length;
  const remove = (as: number, whom: string) =>
    ask('DELETE v1/gc/rooms/messages', { as, body: { roomId, messageId, for: whom } });
  await remove(1, 'myself');
  expect([await pinned(1), await pinned(2), await read(id, 1)]).toEqual([0, 1, [['2']]]);
  await remove(2, 'everyone');
  expect([await pinned(2), await read(id, 2)]).toEqual([0, [['2']]]);
});
