/*
 * Follows files from the request for an upload address through the upload to the download. The
 * first test checks that an address takes bytes once and that ranges return the right part; the
 * second that the picture service finds an upload under several spellings of its name. Both need
 * the order of ask, put and get.
 */
import { http, runBackend } from './testing';

const { ask, origin } = runBackend();

/**
 * Returns `put` without calling it, so that a test can look at the address before any bytes
 * arrive. The address carries no ticket.
 */
const upload = async (kind: 'image' | 'video', extension: string, bytes: Buffer) => {
  const asked = `GET upload/get-upload-url?extention=${extension}&contentType=${kind}/${extension}`;
  const { url, filename } = (await ask(asked, { as: 1 })).body;
  const put = () => http.put(url, bytes);
  return { put, address: `${origin()}/files/${filename}` };
};

test('takes the bytes of an upload once and serves them, whole and in parts', async () => {
  const bytes = Buffer.from(Array.from({ length: 1000 }, (_, i) => i % 251));
  const { put, address } = await upload('video', 'quicktime', bytes);
  // The name is already known but has no bytes yet.
  expect((await http(address)).status).toBe(404);
  expect((await put()).status).toBe(200);
  expect((await put()).status).toBe(403);

  const whole = await http(address);
  // The type follows from "video", not from the extension "quicktime".
  expect(whole.headers['content-type']).toBe('video/mp4');
  expect(whole.data).toEqual(bytes);

  // `to` is exclusive, as in `subarray`, whereas the header is inclusive: "bytes=10-19" gives 10
  // and 20 here.
  const parts: [range: string, status: number, from?: number, to?: number][] = [
    ['bytes=0-', 206, 0, 1000],
    ['bytes=10-19', 206, 10, 20],
    ['bytes=990-5000', 206, 990, 1000],
    ['bytes=-5', 206, 995, 1000],
    ['bytes=1000-', 416],
  ];
  for (const [range, status, from, to] of parts) {
    const part = await http(address, { headers: { Range: range } });
    expect([range, part.status]).toEqual([range, status]);
    // The refused range has no bytes to compare.
    if (from === undefined) continue;
    expect(part.headers['content-range']).toBe(`bytes ${from}-${Number(to) - 1}/1000`);
    expect(part.data).toEqual(bytes.subarray(from, to));
  }
});

test('hands out the same picture through the picture service, however it is named', async () => {
  const { put, address } = await upload('image', 'jpg', Buffer.of(1, 2, 3));
  await put();
  const path = address.split('/files/').pop();
  for (const name of [address, path, `/${path}`, encodeURIComponent(address)]) {
    const picture = await http(`${origin()}/cdn/${name}?tr=n_feed_display_image,bl-50,w-100`);
    expect([name, picture.data]).toEqual([name, Buffer.of(1, 2, 3)]);
  }
  expect((await http(`${origin()}/cdn/https://elsewhere.example/a.jpg`)).status).toBe(404);
  expect((await http(`${origin()}/files/..%2f..%2fpackage.json`)).status).toBe(404);
});
