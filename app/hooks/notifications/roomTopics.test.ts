/*
 * Runs the real topic bookkeeping against a set that stands in for the push service, and checks
 * that failed or slow unsubscriptions leave no wrong room behind.
 */
import { unsubscribeFromTopic } from '@/platform/pushMessages';

import { followRooms, manageTopics } from './roomTopics';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
const mockTopics = new Set<string>();
jest.mock('@/platform/pushMessages', () => ({
  subscribeToTopic: async (topic: string) => void mockTopics.add(topic),
  unsubscribeFromTopic: jest.fn(async (topic: string) => void mockTopics.delete(topic)),
}));
const followed = () => [...mockTopics].map((topic) => parseInt(topic, 10)).sort();

afterEach(manageTopics);

test('a room topic that couldn’t be unsubscribed is unsubscribed next time', async () => {
  await followRooms(['1', '2']);
  jest.mocked(unsubscribeFromTopic).mockRejectedValueOnce(new Error('no service'));
  await followRooms(['2']).catch(() => {});
  // Room 1 is still subscribed, but also still stored, so the next call finds it and tries again.
  expect(followed()).toEqual([1, 2]);
  await followRooms(['2', '3']);
  expect(followed()).toEqual([2, 3]);
});

test('after a slow sign-out no user has the room topics of the other', async () => {
  await followRooms(['1', '2']);
  let goOn = () => {};
  jest.mocked(unsubscribeFromTopic).mockImplementationOnce(async (topic) => {
    await new Promise<void>((resolve) => (goOn = resolve));
    mockTopics.delete(topic);
  });
  // Not awaited: rooms 3 and 4 are followed while the first unsubscription hangs until `goOn`.
  const signOut = manageTopics();
  await followRooms(['3', '4']);
  goOn();
  await signOut;
  expect(followed()).toEqual([3, 4]);
  await manageTopics();
  expect(followed()).toEqual([]);
});
