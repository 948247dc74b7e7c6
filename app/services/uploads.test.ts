/*
 * Runs the upload functions with tickets from the local back end, while the storage call and the
 * processing of videos are mocked. Each test scripts the replies of `s3Upload`, then checks
 * addresses, errors or calls. The first one signs in and sets the API token, which the later ones
 * don't do themselves.
 */
import { waitFor } from '@testing-library/react';
import axios from 'axios';

import { login } from '@/api/auth';
import { rootS3Bucket } from '@/config/addresses';
import { setApiRequestToken } from '@/models/http';
import { s3Upload } from '@/platform/files';
import { processVideo } from '@/platform/processVideo';
import { levers } from '@/testing/backEnd';

import { uploadImage, uploadImages, uploadVideos } from './uploads';

jest.mock('@/platform/files', () => ({ s3Upload: jest.fn() }));
jest.mock('@/platform/processVideo', () => ({ processVideo: jest.fn() }));

test('returns an address only for files that the storage has accepted', async () => {
  const { data } = await login('budi@example.com', 'secret123');
  setApiRequestToken(data.token);

  // Either server may be busy for a moment.
  await levers.post('faults', { path: 'upload/get-upload-url', status: 503 });
  // A 503 isn't final for `storeOne`: it asks for a second ticket and sends again, and the 200
  // then yields the address.
  jest
    .mocked(s3Upload)
    .mockResolvedValueOnce({ status: 503 })
    .mockResolvedValueOnce({ status: 200 });
  expect(await uploadImage('photo.jpg')).toMatch(new RegExp(`^${rootS3Bucket}uploads/.+[.]jpg$`));

  // After a lost reply the file is there already, and phones may have repeated the request
  // themselves.
  const put = (address: string) => axios.put(address, 'bytes', { validateStatus: () => true });
  const lose = (address: string) => put(address).then(() => Promise.reject(new Error('Lost')));
  const repeat = (address: string) => put(address).then(() => put(address));
  for (const first of [lose, repeat]) {
    // The second `put` serves the retry, which comes with a fresh ticket. A lost reply counts as
    // no result, so it leads there too.
    jest.mocked(s3Upload).mockImplementationOnce(first).mockImplementationOnce(put);
    await uploadImage('photo.jpg');
  }

  // Answers both tries: 403 may mean a used ticket, so it is retried once before it becomes the
  // error.
  jest.mocked(s3Upload).mockResolvedValue({ status: 403 });
  await expect(uploadImage('photo.jpg')).rejects.toThrow('403');
});

test('sends only what is not stored yet, and videos in their smaller copy', async () => {
  // The reset also empties the list of calls, on which the count of one below depends.
  jest.mocked(s3Upload).mockReset().mockResolvedValue({ status: 200 });
  const stored = 'https://assets.example/uploads/old.jpg';
  const [first, second] = await uploadImages([stored, 'new.jpg']);
  expect(first).toBe(stored);
  expect(second).toMatch(/uploads[/].+[.]jpg$/);
  expect(await uploadVideos({ uri: stored, localPath: stored, progress: 100 })).toBe(stored);
  expect(await uploadVideos(null)).toBeNull();
  expect(s3Upload).toHaveBeenCalledTimes(1);

  const video = { uri: 'clip.mov', extention: 'quicktime', contentType: 'video/quicktime' };
  const picked = { ...video, fileSize: 1, duration: 1 };
  jest.mocked(processVideo).mockResolvedValueOnce('small.mp4');
  await uploadVideos(picked);
  expect(s3Upload).toHaveBeenLastCalledWith(expect.any(String), 'small.mp4', 'video/mp4');
  // Processing lies outside the retry, so its error reaches the caller at once and nothing is
  // sent.
  jest.mocked(processVideo).mockRejectedValueOnce(new Error('no space left'));
  await expect(uploadVideos(picked)).rejects.toThrow('no space left');
});

test('sends three files at a time, in their order', async () => {
  // Holds one function per started upload; calling it lets that upload succeed.
  const sent: (() => void)[] = [];
  jest
    .mocked(s3Upload)
    .mockReset()
    .mockImplementation(() => new Promise((done) => sent.push(() => done({ status: 200 }))));
  const files = ['1.jpg', '2.jpg', '3.jpg', '4.jpg', '5.jpg'];
  // Each asks for its ticket first, and the answers come in any order.
  const names = () =>
    jest
      .mocked(s3Upload)
      .mock.calls.map(([, file]) => file)
      .sort();
  const addresses = uploadImages(files);
  await waitFor(() => expect(sent).toHaveLength(3));
  // One finished upload frees one place, so 4.jpg starts and 5.jpg still waits.
  sent[1]?.();
  await waitFor(() => expect(names()).toEqual(files.slice(0, 4)));
  sent[0]?.();
  await waitFor(() => expect(sent).toHaveLength(5));
  // Two of these have finished already; resolving a promise again does nothing.
  sent.forEach((finish) => finish());
  expect(new Set(await addresses).size).toBe(5);
});
