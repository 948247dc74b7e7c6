/*
 * Checks what comes out of picture and drawScene, using real encoded bytes instead of fixtures.
 * Three tests ask picture for paths and inspect the type, the dimensions or the length of what
 * returns, with null standing for a missing file. The last one collects the names that the sample
 * data mentions and asks drawScene about each, without going through picture. The tests share no
 * state, so they can run in any order.
 */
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
  // The format is read back from the bytes, so a right label on wrongly encoded data fails as
  // well.
  const { format, ...size } = await sharp(found?.bytes).metadata();
  expect(`image/${format}`).toBe(type);
  expect(size).toMatchObject({ width, height });
});

test('a film is the one that it is named after, and what is called missing is missing', async () => {
  const films = ['welcome/Welcome_EN', 'assets/sample', 'uploads/laksa-live', 'uploads/0f3a'];
  for (const name of films) {
    const film = await picture(`${name}.mp4`);
    expect(film?.type).toBe('video/mp4');
    // An MP4 file begins with a four-byte length followed by the box type "ftyp", hence bytes 4 to
    // 8.
    expect(film?.bytes.toString('latin1', 4, 8)).toBe('ftyp');
  }
  const size = async (name: string) => (await picture(name))?.bytes.length;
  // Equal length stands for the same film here, and the next line shows that it isn't merely the
  // general sample.
  expect(await size('uploads/laksa-live.mp4')).toBe(await size('uploads/laksa.mp4'));
  expect(await size('uploads/laksa-live.mp4')).not.toBe(await size('assets/sample.mp4'));
  expect(await picture('recipe/missing-soto.jpg')).toBeNull();
  expect(await picture('welcome/missing.mp4')).toBeNull();
});

test('each sample livestream, live or ended, has a film of its own', async () => {
  const streams = sample('', new Date())['live-streaming'];
  // A stream with neither film adds an empty array, which flatMap drops.
  const files = streams.flatMap(({ film, recorded_file }) => film ?? recorded_file ?? []);
  files.push('/files/assets/sample.mp4'); // what a stream without its own would show
  const films = await Promise.all(files.map((file) => picture(file.replace('/files/', ''))));
  expect(films.length).toBeGreaterThan(10);
  // Two streams with the same film, or one that fell back to the sample, would leave the set
  // smaller than the list.
  expect(new Set(films.map((film) => film?.bytes.length)).size).toBe(films.length);
});

test('the sample data names only pictures that somebody has drawn', async () => {
  const data = sample('', new Date());
  const addresses = JSON.stringify(data).matchAll(/\/files\/([\w/-]+)\.(?:jpg|png)/g);
  const tags = [...data.equipment, ...data['common-ingredient'], ...data.dietary];
  const files = [
    ...tags.map(({ image }) => image),
    ...data.cuisine.map(({ flag }) => flag),
    ...data.event.map(({ banner_image }) => banner_image && `events/${banner_image}`),
    ...data.challenge.flatMap(({ icon, image }) => [
      `challenges/${image}`,
      `challenges/icons/${icon}`,
    ]),
    ...data.product.flatMap(({ images }) =>
      (JSON.parse(images ?? '[]') as string[]).map((file) => `brand_portal/product/${file}`)
    ),
  ];
  // Variants share one scene, so their endings go: "laksa-2" and "laksa-close" both count as
  // "laksa". Names from the second list lose just their extension.
  const names = new Set([
    ...[...addresses].map(([, name = '']) => name.replace(/-story-\d+.*$|-close$|-\d$/, '')),
    ...files.flatMap((file) => file?.replace(/\.\w+$/, '') || []),
  ]);
  const unknown = [];
  // Names are gathered instead of failing at the first, so the report lists all that lack a scene.
  for (const name of names) if (!(await drawScene(name))) unknown.push(name);
  expect(names.size).toBeGreaterThan(200);
  expect(unknown).toEqual([]);
});
