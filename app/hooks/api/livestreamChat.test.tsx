/*
 * Runs the chat hook against a test back end that can be told to fail requests, and plays the
 * server's announcements by hand. One message text goes through a refusal, a lost reply and a
 * second refusal, then two announcements arrive. The steps build on one another: each relies on
 * what the field, the list and the hook's memory of sent texts hold after the one before.
 */
import { act, renderHook, waitFor } from '@testing-library/react';

import { setApiRequestToken } from '@/models/http';
import type { LiveMessage, OwnUser } from '@/models/records';
import { eventBus } from '@/services/eventBus';
import { store } from '@/store';
import { isAuthed } from '@/store/authentication';
import { levers } from '@/testing/backEnd';
import { wrapper } from '@/testing/wrapper';

import { addComment } from './cache/commentCache';
import { useLivestreamChat } from './livestreamChat';

const USER = 1;
const STREAM = 1;

/** Does the same as `realtime.ts`. */
function announce(message: LiveMessage) {
  // The list gets the message from the cache, while the event only tells the hook which message is
  // the latest; a highlighted row needs both.
  addComment('live_streaming', message.live_streaming_id, message);
  eventBus.emit(`LIVESTREAM_NEW_CHAT_${message.live_streaming_id}`, message);
}

test('a live comment shows when its event arrives, and stays in the field when it is refused', async () => {
  setApiRequestToken((await levers.get(`token/${USER}`)).data.token);
  store.dispatch(isAuthed({ data: { id: USER } as OwnUser }));
  const { result } = renderHook(() => useLivestreamChat(STREAM), { wrapper });
  await waitFor(() => expect(result.current.data.length).toBeGreaterThan(0));
  const [newest] = result.current.data;
  // Reads `result.current` at each call, so that it submits the text of the latest render.
  const say = () => act(async () => result.current.onSubmit());
  act(() => result.current.setChatInput('Smells good'));

  await levers.post('faults', { path: 'live-chat', method: 'POST', status: 403 });
  await say();
  await waitFor(() => expect(result.current.isSubmitting).toBe(false));
  expect(result.current.chatInput).toBe('Smells good');

  // This time the server acts, but its reply is lost.
  await levers.post('faults', { path: 'live-chat', method: 'POST', status: 500, after: true });
  await say();
  await waitFor(() => expect(result.current.chatInput).toBe(''));
  // The field is empty, yet the list still begins with the same message: sending alone adds no
  // row.
  expect(result.current.data[0]).toEqual(newest);

  // The same text is refused before the event of the first one has arrived.
  act(() => result.current.setChatInput('Smells good'));
  await levers.post('faults', { path: 'live-chat', method: 'POST', status: 500 });
  await say();
  await waitFor(() => expect(result.current.isSubmitting).toBe(false));
  expect(result.current.chatInput).toBe('Smells good');

  const own = { id: 9001, user_id: USER, live_streaming_id: STREAM, message: 'Smells good' };
  act(() => announce(own as LiveMessage));
  expect(result.current.data[0]).toMatchObject({ id: 9001, highlight: true });
  // A later message by user 2 comes first and also takes the highlight from 9001.
  act(() => announce({ ...own, id: 9002, user_id: 2 } as LiveMessage));
  expect(result.current.data.slice(0, 2)).toMatchObject([
    { id: 9002, highlight: false },
    { id: 9001, highlight: false },
  ]);
});
