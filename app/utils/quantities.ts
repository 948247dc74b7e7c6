/** Digits after the decimal point and the fraction that a cook would write. */
const kitchenFractions = new Map([
  ['1', '1/10'],
  ['125', '1/8'],
  ['167', '1/6'],
  ['2', '1/5'],
  ['25', '1/4'],
  ['3', '3/10'],
  ['333', '1/3'],
  ['375', '3/8'],
  ['4', '2/5'],
  ['5', '1/2'],
  ['6', '3/5'],
  ['625', '5/8'],
  ['667', '2/3'],
  ['7', '7/10'],
  ['75', '3/4'],
  ['8', '4/5'],
  ['833', '5/6'],
  ['875', '7/8'],
  ['9', '9/10'],
]);

const twoDecimals = (value: number) => Math.round(value * 100) / 100;
const readNumber = (text: string) => (/^(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : NaN);

/** "2", "1.5", "1/2" or "1 1/2" as a number. */
function readQuantity(text: string) {
  if (!text.includes('/')) return readNumber(text.trim());
  const parts = text.split(' ').map((part) => {
    const [whole = '', divisor = '1', ...rest] = part.split('/');
    const value = readNumber(whole) / readNumber(divisor);
    return rest.length || !Number.isFinite(value) ? NaN : value;
  });
  return twoDecimals(parts.reduce((sum, value) => sum + value, 0));
}

/** A recipe's quantity for the chosen servings; NaN when it is a word. */
export function computeQuantity(ingredient: {
  quantity: string | null | undefined;
  servings: number;
  originalServings: number;
}) {
  const { quantity, servings, originalServings } = ingredient;
  if (!quantity) return 0;
  const amount = readQuantity(quantity);
  // A recipe that doesn't tell its servings can't be scaled.
  return twoDecimals(originalServings ? (servings * amount) / originalServings : amount);
}

/** "1½" as "1 1/2", and so what an editor made of it: "1 1⁄2". */
export const withPlainFractions = (text: string) =>
  text
    .replace(/\s*([¼-¾⅐-⅞])/g, (_, sign: string) => ` ${sign.normalize('NFKD')}`)
    .replaceAll('⁄', '/')
    .trim();

/**
 * A recipe's quantity as text, for the chosen servings. Of a range both ends are scaled. What is no
 * number stays as it was written.
 */
export function scaleQuantity(
  ingredient: Parameters<typeof computeQuantity>[0],
  write: (amount: number) => number | string = String
) {
  const { quantity, servings, originalServings } = ingredient;
  const text = withPlainFractions(quantity ?? '');
  const scale = (part: string) => computeQuantity({ ...ingredient, quantity: part });
  const amount = scale(text);
  if (amount) return String(write(amount)).trim();

  const [, from = '', dash = '', to = ''] = /^(.*?)(\s*[-–]\s*)([^-–]*)$/.exec(text) ?? [];
  const ends = [scale(from), scale(to)] as const;
  const isRange = ends[0] > 0 && ends[0] < ends[1]; // "1-1/2" is none
  if (!isRange || servings === originalServings) return quantity;
  return ends.map((end) => String(write(end)).trim()).join(dash);
}

/** 1.5 as "1 1/2"; below 1 the text begins with the blank: " 1/2". */
export function decimalToFraction<Quantity extends number | string | null | undefined>(
  quantity: Quantity
) {
  if (!quantity) return quantity;
  const value = parseFloat(String(quantity));
  const whole = Math.floor(value) > 0 ? String(Math.floor(value)) : '';
  const digits = String(value).split('.')[1];
  if (!digits) return whole;
  const fraction = kitchenFractions.get(digits);
  return fraction ? `${whole} ${fraction}` : String(value);
}
