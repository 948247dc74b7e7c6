/** A video file, which may be too large for memory: it is read and changed in parts. */
interface Film {
  size: number;
  read: (at: number, length: number) => Uint8Array | Promise<Uint8Array>;
  write: (at: number, bytes: Uint8Array<ArrayBuffer>) => void;
}

const HEADER = 8; // bytes: how long a box is, and its type
const LONG_HEADER = 16;
const UINT32 = 2 ** 32;
const FREE = [0x66, 0x72, 0x65, 0x65]; // the type "free"

/** Boxes that hold others. */
const containers = ['moov', 'trak'];
/** The boxes for metadata: every camera and program has its own way. */
const metadata = ['udta', 'meta', 'uuid'];

/**
 * Removes the metadata of an MP4 or QuickTime video, above all where it was taken. It is
 * overwritten in place, so nothing moves. A video with another structure stays as it is.
 */
export async function stripMetadata({ size, read, write }: Film) {
  async function look(start: number, end: number) {
    for (let at = start; at + HEADER <= end;) {
      const header = await read(at, LONG_HEADER);
      const numbers = new DataView(header.buffer, header.byteOffset);
      const type = String.fromCharCode(...header.subarray(4, HEADER));
      const isLong = numbers.getUint32(0) === 1 && header.length === LONG_HEADER;
      const headerLength = isLong ? LONG_HEADER : HEADER;
      const length = isLong
        ? numbers.getUint32(8) * UINT32 + numbers.getUint32(12)
        : numbers.getUint32(0) || end - at;
      if (length < headerLength || at + length > end) return;

      if (containers.includes(type)) await look(at + headerLength, at + length);
      else if (metadata.includes(type)) {
        const blank = new Uint8Array(length);
        blank.set(header.subarray(0, headerLength));
        blank.set(FREE, 4);
        write(at, blank);
      }
      at += length;
    }
  }
  await look(0, size);
}
