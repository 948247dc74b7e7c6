import { runBackend } from './testing';

const { ask, origin } = runBackend();

const upload = async (kind: 'image' | 'video', extension: string, bytes: Uint8Array) => {
  const asked = `GET upload/get-upload-url?extention=${extension}&contentType=${kind}/${extension}`;
  const { url, filename } = (await ask(asked, { as: 1 })).body;
  const put = () => fetch(url, { method: 'PUT', body: bytes });
  return { put, address: `${origin()}/files/${filename}` };
};

test('takes the bytes of an upload once and serves them, whole and in parts', async () => {
  const bytes = Uint8Array.from({ length: 1000 }, (_, i) => i % 251);
  const { put, address } = await upload('video', 'quicktime', bytes);
  expect((await fetch(address)).status).toBe(404);
  expect((await put()).status).toBe(200);
  expect((await put()).status).toBe(403);

  const whole = await fetch(address);
  expect(whole.headers.get('content-type')).toBe('video/mp4');
  expect(new Uint8Array(await whole.arrayBuffer())).toEqual(bytes);

  const parts: [range: string, status: number, from?: number, to?: number][] = [
    ['bytes=0-', 206, 0, 1000],
    ['bytes=10-19', 206, 10, 20],
    ['bytes=990-5000', 206, 990, 1000],
    ['bytes=-5', 206, 995, 1000],
    ['bytes=1000-', 416],
  ];
  for (const [range, status, from, to] of parts) {
    const part = await fetch(address, { headers: { Range: range } });
    expect([range, part.status]).toEqual([range, status]);
    if (from === undefined) continue;
    expect(part.headers.get('content-range')).toBe(`bytes ${from}-${Number(to) - 1}/1000`);
    expect(new Uint8Array(await part.arrayBuffer())).toEqual(bytes.slice(from, to));
  }
});

test('hands out the same picture through the picture service, however it is named', async () => {
  const { put, address } = await upload('image', 'jpg', Uint8Array.of(1, 2, 3));
  await put();
  const path = address.split('/files/').pop();
  for (const name of [address, path, `/${path}`, encodeURIComponent(address)]) {
    const picture = await fetch(`${origin()}/cdn/${name}?tr=n_feed_display_image,bl-50,w-100`);
    expect([name, await picture.arrayBuffer()]).toEqual([name, Uint8Array.of(1, 2, 3).buffer]);
  }
  expect((await fetch(`${origin()}/cdn/https://elsewhere.example/a.jpg`)).status).toBe(404);
  expect((await fetch(`${origin()}/files/..%2f..%2fpackage.json`)).status).toBe(404);
});
