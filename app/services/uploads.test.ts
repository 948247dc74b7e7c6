import { login } from '@/api/auth';
import { rootS3Bucket } from '@/config/addresses';
import { setApiRequestToken } from '@/models/http';
import { s3Upload } from '@/platform/files';

import { uploadImage } from './uploads';

jest.mock('@/platform/files', () => ({ s3Upload: jest.fn() }));

test('gives a stored address only for bytes that the storage has taken', async () => {
  const { data } = await login('budi@example.com', 'secret123');
  setApiRequestToken(data.token);

  jest.mocked(s3Upload).mockResolvedValueOnce({ status: 200 });
  expect(await uploadImage('photo.jpg')).toMatch(new RegExp(`^${rootS3Bucket}uploads/.+[.]jpg$`));

  jest.mocked(s3Upload).mockResolvedValueOnce({ status: 403 });
  await expect(uploadImage('photo.jpg')).rejects.toThrow('403');
});
