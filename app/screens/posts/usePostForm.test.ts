/*
 * Runs usePostForm through renderHook with a mock as the queue, and checks what reaches that queue
 * and what readDraft finds afterwards. Drafts outlive a form, which is why storage is emptied
 * before each test. The cases turn on timing: photos that arrive after publishing has begun, after
 * the form has closed, or after the draft was given up.
 */
import { act, renderHook } from '@testing-library/react';

import { storedVideo } from '@/models/forms';
import { giveUpDraft, openDraft, readDraft } from '@/services/drafts';

import { openedPost } from './openedPost';
import { usePostForm } from './usePostForm';

beforeEach(() => localStorage.clear()); // drafts

test('a post waits for photos that are being added, and isn’t sent when something is missing', async () => {
  const queue = jest.fn();
  const { result } = renderHook(() => usePostForm('question', openedPost(), undefined));
  // Reads result.current anew on each call, because every render returns a new object.
  const form = () => result.current;
  await act(() => form().publish(queue)); // its text was deleted while it waited
  expect(queue).not.toHaveBeenCalled();
  act(() => form().change({ comment: 'Is it done?' }));
  form().waitFor(Promise.resolve(false)); // the photo can't be read
  form().waitFor(Promise.resolve(undefined)); // a second tap
  await act(() => form().publish(queue));
  expect(queue).not.toHaveBeenCalled();

  const video = storedVideo('film.mp4');
  // The change comes after an await, so publish has already begun when the video appears. Text is
  // present and the promise gives true, which leaves the missing cover as the reason to stop.
  const addVideo = async () => {
    await Promise.resolve();
    form().change({ video }); // it has no cover yet
    return true;
  };
  form().waitFor(addVideo());
  await act(() => form().publish(queue));
  expect(queue).not.toHaveBeenCalled();
  // Without this the video would still lack a cover and block the next case as well.
  act(() => form().change({ video: null }));

  const photos = ['photo.jpg'];
  // The timer delays the photos until publish is waiting. Finding them in the queued post shows
  // that the form is read after the wait, not before.
  const addPhotos = async () => {
    await new Promise((next) => setTimeout(next));
    form().change({ photos });
    return true;
  };
  form().waitFor(addPhotos());
  form().waitFor(Promise.resolve(undefined)); // dropped, because the first are on their way
  await act(() => form().publish(queue));
  expect(queue).toHaveBeenCalledWith(expect.objectContaining({ photos }));
});

test('a post that its writer deletes while a photo is still coming is not published', async () => {
  const queue = jest.fn();
  const { result } = renderHook(() => usePostForm('question', openedPost(), undefined));
  const { change, draft, publish, waitFor, withdraw } = result.current;
  act(() => change({ comment: 'Is it done?' }));
  // The promise's executor runs at once and replaces this placeholder, so the test decides when
  // the photo arrives.
  let arrive = () => {};
  waitFor(new Promise<true>((next) => (arrive = () => next(true))));
  // The order matters: publishing starts, the writer withdraws and discards, and only then does
  // the photo arrive.
  await act(async () => {
    const published = publish(queue);
    withdraw();
    await draft.discard();
    arrive();
    await published;
  });
  expect(queue).not.toHaveBeenCalled();
  expect(await readDraft('question')).toBeNull();
});

test('a post that its writer takes back while the sheet closes isn’t published at the next start', async () => {
  const { result } = renderHook(() => usePostForm('question', openedPost(), undefined));
  const { change, draft, publish, withdraw } = result.current;
  // The sheet takes 10 ms to close. Awaiting readDraft lets publishing get under way first, so
  // withdraw falls into the time before the sheet has closed.
  await act(async () => {
    change({ comment: 'Is it done?' });
    const sheetClosed = new Promise<void>((next) => setTimeout(next, 10));
    const published = publish(jest.fn(), sheetClosed);
    await readDraft('question');
    withdraw();
    await published;
  });
  expect(await draft.isStillSubmitted()).toBe(false);
});

test('photos that are ready after the form has closed are added to its draft, unless that was opened again or deleted', async () => {
  const { result, unmount } = renderHook(() => usePostForm('question', openedPost(), undefined));
  const { change, draft } = result.current;
  unmount();
  change({ photos: ['photo.jpg'] });
  const kept = (await readDraft('question')) ?? undefined;
  expect(kept).toMatchObject({ photos: ['photo.jpg'] });
  // Not awaited, so its write can still be pending when the draft is opened again.
  change({ photos: ['photo.jpg', 'one more.jpg'] }); // while the next form is opening
  const again = openDraft('question', kept);
  await again.write({ ...openedPost(), comment: 'Is it done?' });
  // The first form never had a comment. Had this late change been stored, the comment checked next
  // would be gone.
  change({ photos: ['photo.jpg', 'another.jpg'] });
  expect(await readDraft('question')).toMatchObject({ comment: 'Is it done?' });
  await again.discard();
  expect(await readDraft('question')).toBeNull();
  await draft.discard();
  change({ photos: ['photo.jpg', 'another.jpg'] });
  expect(await readDraft('question')).toBeNull();
});

test('a photo that is ready late neither brings back nor publishes what its writer has given up', async () => {
  const queue = jest.fn();
  const { result, unmount } = renderHook(() => usePostForm('question', openedPost(), undefined));
  const { change, publish, waitFor } = result.current;
  act(() => change({ comment: 'Is it done?' }));
  // Gives up the draft before the photo is added, yet still returns true, so a failed photo can't
  // be what keeps the queue empty.
  const addPhoto = async () => {
    await giveUpDraft('question');
    change({ photos: ['photo.jpg'] });
    return true;
  };
  await act(async () => {
    waitFor(addPhoto());
    const published = publish(queue);
    unmount(); // a link has opened another page
    await published;
  });
  expect(queue).not.toHaveBeenCalled();
  // Saving and discarding a new draft shows that the late photo doesn't resurface once the newer
  // draft is gone.
  const next = openDraft('question');
  await next.save({ ...openedPost(), comment: 'And now?' });
  await next.discard();
  expect(await readDraft('question')).toBeNull();
});
