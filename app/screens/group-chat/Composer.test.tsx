/*
 * Renders the composer with the sending of messages, the media picker and the photo editor mocked,
 * then checks what reaches sendMessages. Each test starts from a new render and an empty record of
 * sends. The mocked editor holds a photo back until the test releases it, so a test can press Send
 * or Close while the photo is still being prepared.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';

import { sendMessages } from '@/hooks/api/chat/messageSending';
import type { ChatRoomDetail } from '@/models/records';
import { editPhoto } from '@/platform/editPhoto';
import { pickMedia } from '@/platform/pickMedia';
import { wrapper } from '@/testing/wrapper';

import { Composer } from './Composer';

jest.mock('@/hooks/api/chat/messageSending', () => ({ sendMessages: jest.fn() }));
jest.mock('@/platform/editPhoto', () => ({ editPhoto: jest.fn() }));
jest.mock('@/platform/pickMedia', () => ({ pickMedia: jest.fn() }));

const room = { id: '40', title: 'Weeknight Rescue' } as ChatRoomDetail;

beforeEach(() => {
  jest.mocked(sendMessages).mockClear();
  render(<Composer onSent={() => {}} room={room} roomId={room.id} />, { wrapper });
});

/**
 * The bar stays rendered beneath the preview, so a name can match more than one button; the last
 * in document order is taken.
 */
const last = (name: string) => screen.getAllByRole('button', { name }).at(-1) as HTMLElement;
const write = (text: string) =>
  fireEvent.change(screen.getByTestId('chat_input'), { target: { value: text } });
/**
 * One entry for each call, holding the url of a content that has one and otherwise its caption:
 * two photos in one message give [['rawon', 'soto']].
 */
const sent = () =>
  jest
    .mocked(sendMessages)
    .mock.calls.map(([, contents]) =>
      contents.map(({ meta }) => ('url' in meta ? meta.url : 'caption' in meta && meta.caption))
    );

/** Chooses a photo, which is ready when the test calls the returned function. */
async function choose(name: string, option: string) {
  let finish = () => {};
  jest.mocked(pickMedia).mockResolvedValue([{ uri: name, width: 4, height: 3 }]);
  // Counted from the calls so far, because beforeEach clears only sendMessages.
  const chosen = jest.mocked(editPhoto).mock.calls.length + 1;
  jest.mocked(editPhoto).mockImplementation(async (uri) => {
    await new Promise<void>((done) => {
      finish = done;
    });
    return { uri, width: 4, height: 3 };
  });
  fireEvent.click(last('Add'));
  fireEvent.click(await screen.findByText(option));
  await waitFor(() => expect(editPhoto).toHaveBeenCalledTimes(chosen));
  // Reads finish when it is called, by which time the editor's mock has replaced the empty
  // function.
  return () => act(async () => finish());
}

test('sends once, however quickly it is pressed', () => {
  write('Hungry?');
  const button = screen.getByTestId('chat_send_btn');
  // Both presses fall into one act with no wait between them, so the second can reach the handler
  // of the same render.
  act(() => {
    button.click();
    button.click();
  });
  expect(sent()).toEqual([['Hungry?']]);
});

test('photos are sent with the message that they were chosen for, or not at all', async () => {
  const arriveFirst = await choose('soto', 'Image');
  await arriveFirst();
  const arrive = await choose('rawon', 'Images');
  fireEvent.click(last('Send'));
  // The first photo is ready, but the second isn't, so nothing may go out yet.
  expect(sent()).toEqual([]);
  await arrive();
  fireEvent.click(last('Send'));
  expect(sent()).toEqual([['rawon', 'soto']]);
  await waitFor(() => expect(screen.queryByTestId('media_caption')).toBeNull());

  const arriveNext = await choose('laksa', 'Image');
  await arriveNext();
  const arriveLate = await choose('sambal', 'Images');
  // Closing drops the photo that is ready as well as the one under way; when the latter arrives,
  // it must not join the next message.
  fireEvent.click(last('Close'));
  await arriveLate();
  write('Only words');
  fireEvent.click(screen.getByTestId('chat_send_btn'));
  expect(sent().slice(1)).toEqual([['Only words']]);
});
