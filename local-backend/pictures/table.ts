/** A laid table seen from above: what it is made of, the dish on it, and what lies about. */
import { bases, pieces } from './food';
import { icon } from './icons';
import { dark, light, type Sheet } from './sheet';

export function tabletop(sheet: Sheet, colour: string): void {
  const { width, height } = sheet;
  sheet.box(0, 0, width, height, 0, sheet.slope(light(colour, 0.35), dark(colour, 0.1)));
}

/** An illustration lying on the table. */
export async function lay(
  sheet: Sheet,
  name: string,
  x: number,
  y: number,
  size: number,
  angle = 0
): Promise<void> {
  const picture = await icon(name);
  sheet.shadow(x + size * 0.02, y + size * 0.08, size * 0.36, size * 0.34, 0.3);
  sheet.add(
    `<image href="${picture}" width="${size}" height="${size}" transform="translate(${x} ${y}) rotate(${angle}) translate(${-size / 2} ${-size / 2})"/>`
  );
}
export { bases, pieces };
