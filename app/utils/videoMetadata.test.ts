/*
 * Runs `stripMetadata` on small films built in memory from boxes. `withoutNotes` plays the file
 * and hands back the changed copy, which is compared byte by byte with the film that should
 * result.
 */
import { box } from '@/testing/film';

import { stripMetadata } from './videoMetadata';

const PLACE = '+01.3521+103.8198/';

async function withoutNotes(film: Buffer) {
  // The copy keeps the caller's film intact, so that it can serve as the expected value
  // afterwards.
  const copy = Buffer.from(film);
  let longest = 0;
  await stripMetadata({
    size: copy.length,
    read(at, length) {
      longest = Math.max(longest, length);
      return copy.subarray(at, at + length);
    },
    write: (at, bytes) => void copy.set(bytes, at),
  });
  expect(longest).toBeLessThan(100); // a film may be larger than the memory
  return copy;
}

/** With a length of 64 bits, as films beyond 4 GB have it. */
function longBox(type: string, content: Buffer) {
  // A 1 in the first four bytes says that the real length follows the type as 64 bits. It counts
  // the header of 16 bytes too: 17 bytes of content give 33.
  const long = Buffer.concat([box(type), Buffer.alloc(8), content]);
  long.writeUInt32BE(1);
  long.writeBigUInt64BE(BigInt(long.length), 8);
  return long;
}

test('a video loses its location, and nothing else in the file changes or moves', async () => {
  const track = (...notes: Buffer[]) =>
    box('trak', box('tkhd', 'size'), ...notes, box('mdia', 'x'));
  const android = box('udta', box('\xa9xyz', PLACE), box('loci', PLACE));
  const iphone = box('meta', box('keys', 'location.ISO6709'), box('ilst', box('data', PLACE)));
  const xmp = box('uuid', `<x:xmpmeta exif:GPSLatitude="${PLACE}"/>`);
  const film = Buffer.concat([
    box('ftyp', 'qt  '),
    longBox('mdat', Buffer.from('picture and sound')),
    box('moov', box('mvhd', 'duration'), track(android), track(iphone, xmp), android, iphone),
    xmp,
  ]);
  const sent = await withoutNotes(film);
  expect(sent.includes(PLACE)).toBe(false);
  // What a removed box must become: equally long, with the type "free" and zeros after its header
  // of 8 bytes.
  const free = (notes: Buffer) => box('free', Buffer.alloc(notes.length - 8));
  expect(sent).toEqual(
    Buffer.concat([
      box('ftyp', 'qt  '),
      longBox('mdat', Buffer.from('picture and sound')),
      box(
        'moov',
        box('mvhd', 'duration'),
        track(free(android)),
        track(free(iphone), free(xmp)),
        free(android),
        free(iphone)
      ),
      free(xmp),
    ])
  );
});

// Each film ends the walk before anything is written. The first one's opening bytes read as a
// length far beyond its end, the cut `moov` is one byte short, and a length of 4 is less than a
// header, so following it would lead into the middle of the box.
test.each([
  ['another kind of film', Buffer.from('\x1aE\xdf\xa3 webm udta meta uuid', 'latin1')],
  ['nothing', Buffer.alloc(0)],
  ['a box that is longer than the film', box('moov', box('udta', PLACE)).subarray(0, -1)],
  ['an endless row of empty boxes', Buffer.from([0, 0, 0, 4, ...Buffer.from('udta'), 0, 0, 0, 0])],
])('%s stays as it is', async (_, film) => {
  expect(await withoutNotes(film)).toEqual(film);
});
