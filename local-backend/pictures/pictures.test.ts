import sharp from 'sharp';
import { sample } from '../sample';
import { picture } from '.';
import { drawScene } from './scenes';

test.each([
  ['recipe/laksa.jpg', 'image/jpeg', 800, 600],
  ['assets/logo/watermark.png', 'image/png', 600, 600],
  ['force-update/banner_en.webp', 'image/webp', 780, 1600],
  ['uploads/never-stored.jpg', 'image/jpeg', 800, 600],
])('%s is a picture of its kind', async (path, type, width, height) => {
  const found = await picture(path);
  expect(found?.type).toBe(type);
  const { format, ...size } = await sharp(found?.bytes).metadata();
  expect(`image/${format}`).toBe(type);
  expect(size).toMatchObject({ width, height });
});

test('any film is the sample film, and what is called missing is missing', async () => {
  const film = await picture('welcome/Welcome_EN.mp4');
  expect(film?.type).toBe('video/mp4');
  expect(film?.bytes.toString('latin1', 4, 8)).toBe('ftyp');
  expect(await picture('recipe/missing-soto.jpg')).toBeNull();
  expect(await picture('welcome/missing.mp4')).toBeNull();
});

test('the sample data names only pictures that somebody has drawn', async () => {
  const addresses = JSON.stringify(sample('', new Date())).matchAll(
    /\/files\/([\w/-]+)\.(?:jpg|png)/g
  );
  const names = new Set(
    [...addresses].map(([, name = '']) => name.replace(/-story-\d+$|-close$/, ''))
  );
  const unknown = [];
  for (const name of names) if (!(await drawScene(name))) unknown.push(name);
  expect(names.size).toBeGreaterThan(100);
  expect(unknown).toEqual([]);
}, 60_000);
