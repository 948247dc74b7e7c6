/*
 * Runs the photo and video pickers with a mocked gallery, photo editor and video check. `choose`
 * sets what the gallery returns, `pickPhotos` and `pickVideo` run the hooks, and the tests compare
 * the results with the toasts and error reports collected meanwhile.
 */
import { act, renderHook } from '@testing-library/react';

import { editPhoto } from '@/platform/editPhoto';
import { pickMedia, type PickedMedia } from '@/platform/pickMedia';
import { submitSentry } from '@/services/crashReports';
import { toastState } from '@/services/toast';

import { usePhotoSelect } from './usePhotoSelect';
import { useVideoSelect } from './useVideoSelect';

jest.mock('@/platform/pickMedia', () => ({ pickMedia: jest.fn() }));
jest.mock('@/platform/editPhoto', () => ({ editPhoto: jest.fn() }));
jest.mock('@/platform/videoFrames', () => ({
  // Only the default name "file" is playable, so a test gets a broken video by choosing any other
  // name.
  isPlayable: async (file: string) => file === 'file',
}));
jest.mock('@/services/crashReports', () => ({ submitSentry: jest.fn() }));

/**
 * Each argument overrides parts of a 4000 × 3000 file. Without arguments the gallery returns an
 * empty list, which is how a cancelled pick looks here.
 */
const choose = (...files: Partial<PickedMedia>[]) =>
  jest
    .mocked(pickMedia)
    .mockResolvedValue(files.map((file) => ({ uri: 'file', width: 4000, height: 3000, ...file })));

let toasts: string[];
let stopListening: () => void;
beforeEach(() => {
  toasts = [];
  // Logs every change of the toast, with an empty text when it disappears.
  stopListening = toastState.subscribe(() => toasts.push(toastState.get().toast?.message ?? ''));
  jest.mocked(submitSentry).mockClear();
  // Set anew before each test, because some tests replace it with a slow or failing one.
  jest
    .mocked(editPhoto)
    .mockImplementation(async (uri) => ({ uri: `small ${uri}`, width: 1024, height: 768 }));
});
afterEach(() => stopListening());

async function pickPhotos(maxFiles: number) {
  const onPicked = jest.fn<void, [string[]]>();
  const onNothing = jest.fn();
  const { result } = renderHook(() => usePhotoSelect(maxFiles));
  const answer = await act(() => result.current.selectPhotos(onPicked, { onNothing }));
  // `photos` stays undefined if the callback was never called, which differs from an empty list.
  return { photos: onPicked.mock.calls[0]?.[0], onNothing, answer };
}

async function pickVideo() {
  const onPicked = jest.fn();
  const { result } = renderHook(() => useVideoSelect());
  await act(() => result.current(onPicked));
  return onPicked.mock.calls[0]?.[0];
}

test('keeps the first nine photos in their order and says so', async () => {
  choose(...Array.from({ length: 12 }, (_, index) => ({ uri: `${index + 1}` })));
  const { photos } = await pickPhotos(9);
  // The prefix proves that the edited files are handed over, not the originals.
  expect(photos).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9].map((name) => `small ${name}`));
  expect(toasts).toEqual([expect.stringContaining('Maximum of 9 photos')]);
});

test('makes large photos fit and leaves small ones their size', async () => {
  choose({ width: 3000, height: 4000 }, { width: 800, height: 600 });
  await pickPhotos(9);
  // Calls from earlier tests aren't cleared in `beforeEach`, so only the last two count. The
  // portrait photo is limited by its height, its longer side; the 800 × 600 one gets no resize.
  expect(
    jest
      .mocked(editPhoto)
      .mock.calls.slice(-2)
      .map(([, changes]) => changes.resize)
  ).toEqual([{ height: 1024 }, undefined]);
});

test('says that large photos take a while, until they are there', async () => {
  choose({});
  // Takes 400 ms of real time. The default mock answers at once, and then no "Loading" is
  // expected, as the toasts of the nine-photo test show.
  jest.mocked(editPhoto).mockImplementation(async (uri) => {
    await new Promise((done) => setTimeout(done, 400));
    return { uri, width: 1024, height: 768 };
  });
  await pickPhotos(1);
  expect(toasts).toEqual(['Loading', '']);
});

test('takes a cancelled pick as neither an error nor worth a toast', async () => {
  choose();
  const { photos, onNothing, answer } = await pickPhotos(1);
  expect(await pickVideo()).toBeUndefined();
  expect(photos).toBeUndefined();
  expect(answer).toBe(true); // the post can be published
  expect(onNothing).toHaveBeenCalledTimes(1);
  expect(toasts).toEqual([]);
  expect(submitSentry).not.toHaveBeenCalled();
});

test('tells that a photo could not be read', async () => {
  choose({});
  jest.mocked(editPhoto).mockRejectedValue(new Error('broken file'));
  const { photos, onNothing, answer } = await pickPhotos(1);
  expect(photos).toBeUndefined();
  // False marks a failure, whereas a cancelled pick answers true. `onNothing` is called in both
  // cases.
  expect(answer).toBe(false);
  expect(onNothing).toHaveBeenCalledTimes(1);
  expect(submitSentry).toHaveBeenCalledWith('@usePhotoSelect.@resize', expect.any(Error));
  expect(toasts).toEqual(['Something went wrong. Please try again.']);
});

test('refuses a broken video as it does a broken photo', async () => {
  choose({ uri: 'broken', mimeType: 'video/mp4' });
  expect(await pickVideo()).toBeUndefined();
  expect(toasts).toEqual(['Something went wrong. Please try again.']);
});

/**
 * 300 × 1024 × 1024 bytes, the largest size that is still accepted.
 */
const SIZE = 314_572_800;
// The rows sit on the limits: 92,000 ms passes although the texts speak of 90 seconds, and one
// more is refused. If size and duration are both exceeded, one toast names both.
test.each([
  [SIZE, 92_000, undefined],
  [SIZE + 1, 92_001, 'Video must be less than 90 secs and <300MB.'],
  [SIZE, 92_001, 'Please upload a video not greater than 90s'],
])('a video of %d bytes and %d ms', async (fileSize, duration, refusal) => {
  choose({ mimeType: 'video/quicktime', fileSize, duration });
  const video = await pickVideo();
  expect(toasts).toEqual(refusal ? [refusal] : []);
  // `extention` is the part of the MIME type after the slash. Width and height aren't handed on.
  expect(video).toEqual(
    refusal
      ? undefined
      : { uri: 'file', extention: 'quicktime', contentType: 'video/quicktime', fileSize, duration }
  );
});
