/** The animations that explain the recipe wizard: a pasted text becomes rows. */
import { chance, Sheet } from './sheet';
import { words } from './words';

type Row = [left: string, right: string];

/** As they are pasted: amount and name, or number and step. */
const rows: Record<string, Row[]> = {
  ingredients_en: [
    ['500 g', 'shrimp'],
    ['2 tsp', 'sesame oil'],
    ['8 pcs', 'scallop'],
    ['1 tsp', 'salt'],
  ],
  ingredients_id: [
    ['250 g', 'udang'],
    ['3 sdm', 'minyak'],
    ['5 buah', 'bakso'],
    ['1 sdt', 'garam'],
  ],
  steps_en: [
    ['1.', 'Boil the broth.'],
    ['2.', 'Add the shrimp.'],
    ['3.', 'Season well.'],
    ['4.', 'Fill the bowls.'],
  ],
  steps_id: [
    ['1.', 'Rebus kaldu.'],
    ['2.', 'Masukkan udang.'],
    ['3.', 'Bumbui.'],
    ['4.', 'Sajikan hangat.'],
  ],
};

const WIDTH = 360;
const MARGIN = 32;
/**
 * Four rows of 84 fill the 336 of the text box exactly, from 72 to 408. A fifth would be centred
 * at 450, below the white panel, which ends at 424.
 */
const ROW = 84;

/** How long each step shows: an empty box, the pasted text, the rows. */
export const demoTimes = [900, 1700, 2600]; // ms

/**
 * The beginning of `name` decides the layout of a row, its end the language of the step label. A
 * name without rows gives the panel alone.
 */
export async function drawDemo(name: string, step: number): Promise<Sheet> {
  const sheet = new Sheet(WIDTH, 480, chance(name));
  const isSteps = name.startsWith('steps');
  const write = async (text: string, colour: string, size: number, x: number, y: number) => {
    const { href, width, height } = await words(text, colour, size);
    // A negative x counts from the right edge to the end of the text: at -32, a text 60 wide
    // starts at 268 and ends at 328. y is its middle.
    sheet.image(href, x < 0 ? WIDTH + x - width : x, y - height / 2, width, height);
  };
  sheet.box(0, 0, WIDTH, 480, 0, sheet.slope('#ffe9e2', '#ffd2c4'));
  sheet.box(16, 56, WIDTH - 32, 368, 18, '#ffffff');
  if (step < 2) sheet.box(MARGIN, 72, WIDTH - 2 * MARGIN, 336, 10, '#fff2f1');
  // The cursor stands at x 48 from 94 to 124, where the first pasted line, centred at 110, begins
  // in the next step.
  if (step === 0) sheet.line(`M${MARGIN + 16} 94v30`, '#fa7268', 3);
  for (const [index, [left, right]] of (rows[name] ?? []).entries()) {
    const y = 72 + ROW * (index + 0.5);
    if (step === 1) await write(`${left} ${right}`, '#343434', 21, MARGIN + 16, 110 + index * 40);
    if (step < 2) continue;
    if (index > 0) sheet.line(`M${MARGIN} ${y - ROW / 2}h${WIDTH - 2 * MARGIN}`, '#dadada', 1.5);
    if (isSteps) {
      await write(
        `${name.endsWith('id') ? 'Langkah' : 'Step'} ${index + 1}`,
        '#eb3e31',
        16,
        MARGIN,
        y - 16
      );
      await write(right, '#343434', 22, MARGIN, y + 12);
    } else {
      await write(right, '#343434', 22, MARGIN, y);
      await write(left, '#eb3e31', 22, -MARGIN, y);
    }
  }
  return sheet;
}
