/** The pictures under /files/, drawn when they are first asked for. */
import sharp from 'sharp';

export async function picture(path: string): Promise<{ type: string; bytes: Buffer } | null> {
  if (path.split('/').pop()?.startsWith('missing')) return null;
  const background = { r: 240, g: 180, b: 120 };
  const bytes = await sharp({ create: { width: 800, height: 600, channels: 3, background } })
    .jpeg()
    .toBuffer();
  return { type: 'image/jpeg', bytes };
}
