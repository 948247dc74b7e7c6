/** Faces: the people of the sample data, and its cooks. */
import { icon } from './icons';
import { chance, colourOf, light, Sheet } from './sheet';

const faces = {
  man: 'man-light man-medium man-curly-hair-medium man-beard-medium man-cook-medium'.split(' '),
  scarf: 'light medium-light medium'.split(' ').map((tone) => `woman-with-headscarf-${tone}`),
  woman: 'woman-light woman-medium woman-curly-hair-medium woman-cook-medium'.split(' '),
};

export async function avatar(name: string): Promise<Sheet> {
  const sheet = new Sheet(320, 320, chance(name));
  const [, kind = ''] = name.split('-');
  const some = faces[kind as keyof typeof faces] ?? faces.woman;
  const drawing = some[Math.floor(sheet.random() * some.length)] ?? 'woman-light';
  const face = await icon(drawing);
  const colour = colourOf(name);
  sheet.box(0, 0, 320, 320, 0, sheet.slope(light(colour, 0.55), light(colour, 0.1)));
  sheet.circle(70, 60, 130, '#ffffff', 'fill-opacity=".2"');
  // The faces with a scarf or a cook's hat are drawn smaller, to the waist.
  const size = /scarf|cook/.test(drawing) ? 350 : 272;
  sheet.placed(160, size === 350 ? 214 : 172, 0, 1, () => sheet.picture(face, size));
  return sheet;
}

export async function cook(name: string): Promise<Sheet> {
  const sheet = new Sheet(480, 480, chance(name));
  const isWoman = /tini|nara|wulan|rina|fitri/.test(name);
  const [face = '', pan = '', herb = ''] = await Promise.all(
    [isWoman ? 'woman-cook-medium' : 'man-cook-medium', 'cooking', 'herb'].map(icon)
  );
  const colour = colourOf(name);
  sheet.box(0, 0, 480, 480, 0, sheet.slope(light(colour, 0.5), colour));
  sheet.circle(240, 270, 200, '#ffffff', 'fill-opacity=".25"');
  sheet.placed(78, 92, -18, 1, () => sheet.picture(herb, 150));
  sheet.placed(408, 96, 14, 1, () => sheet.picture(pan, 150));
  sheet.placed(240, 290, 0, 1, () => sheet.picture(face, 400));
  return sheet;
}
