import { QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';

import { ApiError, type Reply } from '@/models/http';
import type { ChatMessage, ChatRoom, MessageContent, OwnUser, RoomMember } from '@/models/records';
import { store } from '@/store';
import { isAuthed } from '@/store/authentication';

import { queryClient } from '../cache/queryClient';
import { applyRoomEvent } from './roomEvents';
import { clearUnreadCount, updateHaveReadUntil } from './unreadCounts';

const me = '1';
const other = '2';

const room = (id: string) =>
  ({
    id,
    memberCount: 3,
    member: { role: 'member', status: 'active', unreadCount: 4 },
  }) as ChatRoom;
const person = (id: string) => ({ id, username: id, displayName: id, picture: '' }) as RoomMember;
const pages = (...data: object[]) => ({ pages: [{ data }], pageParams: [1] });

const text: MessageContent = { type: 'text', meta: { caption: 'Hi' }, tags: [] };
const announce = (
  what: 'MemberAdded' | 'MemberRemoved' | 'AdminAssigned' | 'AdminRemoved',
  ...ids: string[]
) => ({ type: `announcement${what}`, meta: { users: ids.map(person) } }) as MessageContent;

function send(senderId: string, content: MessageContent, _id = 'new') {
  const sender = { id: senderId, displayName: '' };
  const message: ChatMessage = { _id, createdAt: '', pinned: null, sender, contents: [content] };
  applyRoomEvent(message, '12');
}

const lists = {
  all: ['roomMembers', '12'],
  joined: ['roomOnboardMembers', '12', 'group', true],
  invited: ['roomOnboardMembers', '12', 'group', false],
};
const idsIn = (key: unknown[], name = 'id') =>
  queryClient
    .getQueryData<ReturnType<typeof pages>>(key)
    ?.pages.flatMap((page) => page.data.map((record) => Reflect.get(record, name)));
const roomsNow = () => queryClient.getQueryData<ChatRoom[]>(['userRooms']);
const detailNow = () => queryClient.getQueryData(['room', '12']);

beforeAll(() => {
  jest.useFakeTimers();
  store.dispatch(isAuthed({ data: { id: 1 } as OwnUser }));
});

afterEach(() => jest.runOnlyPendingTimers());

beforeEach(() => {
  queryClient.clear();
  queryClient.setQueryData(['userRooms'], ['7', '12', '40'].map(room));
  queryClient.setQueryData(['room', '12'], {
    id: '12',
    memberCount: 3,
    invitedCount: 1,
    member: { role: 'member', status: 'active', unread: 4 },
  });
  queryClient.setQueryData(['roomChats', '12'], pages({ _id: 'old' }));
  queryClient.setQueryData(lists.all, pages(person(me), person(other), person('3')));
  queryClient.setQueryData(lists.joined, pages(person(me), person(other)));
  queryClient.setQueryData(lists.invited, pages(person('3')));
});

test('a message of somebody else is added once, counted, and moves its room to the top', () => {
  send(other, text);
  expect(idsIn(['roomChats', '12'], '_id')).toEqual(['new', 'old']);
  expect(roomsNow()?.map(({ id, member }) => [id, member.unreadCount])).toEqual([
    ['12', 5],
    ['7', 4],
    ['40', 4],
  ]);
  expect(detailNow()).toMatchObject({ member: { unread: 5 } });

  send(other, text);
  expect(idsIn(['roomChats', '12'], '_id')).toEqual(['new', 'old']);
});

test('a room that failed to load is refetched with the next message', async () => {
  queryClient.clear();
  const queryKey = ['roomChats', '12'];
  const lost = new ApiError({ status: 500 } as Reply);
  const queryFn = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue(pages());
  const stop = new QueryObserver(queryClient, { queryKey, queryFn, retry: false }).subscribe(
    () => {}
  );
  await waitFor(() => expect(queryClient.getQueryState(queryKey)?.status).toBe('error'));
  send(other, text);
  await waitFor(() => expect(idsIn(queryKey, '_id')).toEqual(['new']));
  stop();
});

test('an own message only moves its room, an own announcement is shown too', () => {
  send(me, text);
  expect(idsIn(['roomChats', '12'], '_id')).toEqual(['old']);
  send(me, announce('AdminAssigned', other));
  expect(idsIn(['roomChats', '12'], '_id')).toEqual(['new', 'old']);
  expect(roomsNow()?.[0]).toMatchObject({ id: '12', member: { role: 'member', unreadCount: 4 } });
});

test('messages that arrive while the read mark is being sent are still unread', () => {
  const said = (createdAt: string, id: string) => ({ createdAt, sender: { id }, contents: [text] });
  const messages = [said('3', other), said('3', me), said('2', other), said('1', other)];
  const confirmedLate = said('1', me); // on top, until the messages are refetched
  queryClient.setQueryData(['roomChats', '12'], pages(confirmedLate, ...messages));
  updateHaveReadUntil('12', '2');
  expect(detailNow()).toMatchObject({ member: { unread: 1, haveReadUntil: '2' } });
  expect(roomsNow()?.[1]?.member).toMatchObject({ unreadCount: 1, haveReadUntil: '2' });

  // Read messages aren't counted again, even if the server's reply is lost.
  clearUnreadCount('12');
  applyRoomEvent({ ...said('4', other), _id: 'new' } as ChatMessage, '12');
  expect(roomsNow()?.[0]?.member).toMatchObject({ unreadCount: 1 });
});

test('an event that is older than the fetched data isn’t counted again', () => {
  const said = (minute: number, content: MessageContent = text) => ({
    _id: String(minute),
    createdAt: `2027-01-02T10:0${minute}:00.000Z`,
    pinned: null,
    sender: { id: other, displayName: '' },
    contents: [content] as const,
  });
  const unread = () => roomsNow()?.find(({ id }) => id === '12')?.member.unreadCount;
  const read = (unreadCount: number, haveReadUntil?: string) =>
    queryClient.setQueryData(
      ['userRooms'],
      [{ ...room('12'), member: { role: 'member', status: 'active', unreadCount, haveReadUntil } }]
    );

  for (const since of [said(1).createdAt, undefined]) {
    queryClient.setQueryData(['roomChats', '12'], pages(said(1, announce('MemberAdded', me))));
    read(3, since);
    for (const minute of [2, 3, 4]) applyRoomEvent(said(minute) as ChatMessage, '12');
    expect(unread()).toBe(3);
    applyRoomEvent(said(5) as ChatMessage, '12');
    expect(unread()).toBe(4);
  }

  // The same holds for members: they were counted when the room was fetched.
  send(other, announce('MemberAdded', '3'));
  expect(detailNow()).toMatchObject({ memberCount: 3, invitedCount: 1 });
});

test('with more unread messages than are loaded, the room is refetched once', async () => {
  const member = { ...room('12').member, unreadCount: 40 };
  const queryFn = jest.fn().mockResolvedValue([{ ...room('12'), member }]);
  const queryKey = ['userRooms'];
  const stop = new QueryObserver(queryClient, { queryKey, queryFn, staleTime: Infinity }).subscribe(
    () => {}
  );
  for (const id of ['a', 'b', 'c']) send(other, text, id);
  await jest.advanceTimersByTimeAsync(5000);
  expect(roomsNow()?.[0]?.member.unreadCount).toBe(40);
  expect(queryFn).toHaveBeenCalledTimes(1);
  stop();
});

test('new members are first in the lists of all and invited members, and counted', () => {
  send(other, announce('MemberAdded', '8', '9'));
  expect(idsIn(lists.all)).toEqual(['8', '9', me, other, '3']);
  expect(idsIn(lists.invited)).toEqual(['8', '9', '3']);
  expect(idsIn(lists.joined)).toEqual([me, other]);
  expect(roomsNow()?.[0]).toMatchObject({ memberCount: 5 });
  expect(detailNow()).toMatchObject({ memberCount: 5, invitedCount: 3 });
});

test.each([
  { who: 'an invited member', id: '3', invitedCount: 0, status: 'active' },
  { who: 'a member who had joined', id: other, invitedCount: 1, status: 'active' },
  { who: 'the user', id: me, invitedCount: 1, status: 'removed' },
])('$who is removed', ({ id, invitedCount, status }) => {
  send(other, announce('MemberRemoved', id));
  for (const key of Object.values(lists)) expect(idsIn(key)).not.toContain(id);
  expect(detailNow()).toMatchObject({ memberCount: 2, invitedCount, member: { status } });
  expect(roomsNow()?.[0]).toMatchObject({ memberCount: 2, member: { status } });
});

test('roles follow their announcements, the own one too', () => {
  send(other, announce('AdminAssigned', me), 'a');
  expect(roomsNow()?.[0]?.member.role).toBe('admin');
  expect(detailNow()).toMatchObject({ member: { role: 'admin' } });
  expect(idsIn(lists.joined, 'role')).toEqual(['admin', undefined]);
  send(other, announce('AdminRemoved', me), 'b');
  expect(roomsNow()?.[0]?.member.role).toBe('member');
  expect(idsIn(lists.all, 'role')).toEqual(['member', undefined, undefined]);
});

test('nothing is cached that was not there before', () => {
  queryClient.clear();
  send(other, announce('MemberAdded', '8'));
  send(other, text, 'next');
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});
