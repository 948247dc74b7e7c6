/** Words as pictures, in the app's own typeface: no font needs to be installed. */
import sharp from 'sharp';

/**
 * Resolved while the module loads, so a missing font package fails at import.
 */
const fontfile = require.resolve('@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf');

interface Words {
  href: string;
  width: number;
  height: number;
}

export async function words(text: string, colour: string, size: number): Promise<Words> {
  // Blank text becomes a dash. "&" is escaped first, or the "&" of "&lt;" would be escaped again.
  const safe = (text.trim() || '–').replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  // At 72 dpi a point is one pixel.
  const { data, info } = await sharp({
    text: {
      text: `<span foreground="${colour}">${safe}</span>`,
      font: `Poppins Bold ${size}`,
      fontfile,
      rgba: true,
      dpi: 72,
    },
  })
    .png()
    .toBuffer({ resolveWithObject: true });
  const href = `data:image/png;base64,${data.toString('base64')}`;
  return { href, width: info.width, height: info.height };
}
