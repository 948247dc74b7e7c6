import { login } from '@/api/auth';
import { rootS3Bucket } from '@/config/addresses';
import { setApiRequestToken } from '@/models/http';
import { s3Upload } from '@/platform/files';
import { processVideo } from '@/platform/processVideo';

import { uploadImage, uploadImages, uploadVideos } from './uploads';

jest.mock('@/platform/files', () => ({ s3Upload: jest.fn() }));
jest.mock('@/platform/processVideo', () => ({ processVideo: jest.fn() }));

test('gives a stored address only for bytes that the storage has taken', async () => {
  const { data } = await login('budi@example.com', 'secret123');
  setApiRequestToken(data.token);

  jest.mocked(s3Upload).mockResolvedValueOnce({ status: 200 });
  expect(await uploadImage('photo.jpg')).toMatch(new RegExp(`^${rootS3Bucket}uploads/.+[.]jpg$`));

  jest.mocked(s3Upload).mockResolvedValueOnce({ status: 403 });
  await expect(uploadImage('photo.jpg')).rejects.toThrow('403');
});

test('sends only what is not stored yet, and videos in their smaller copy', async () => {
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
  jest.mocked(processVideo).mockRejectedValueOnce(new Error('no room left'));
  await expect(uploadVideos(picked)).rejects.toThrow('no room left');
});
