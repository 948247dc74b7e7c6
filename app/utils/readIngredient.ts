/** Reads what somebody wrote or pasted as one ingredient: "1 1/2 cups flour (sifted)". */
import { withPlainFractions } from './quantities';

/** Digits with all that may belong to their number: "1 1/2", "1,000", "½–1". */
const numbers = /\.?[\d¼-¾⅐-⅞](?:[\d¼-¾⅐-⅞\s.,/⁄–-]*[\d¼-¾⅐-⅞])?/g;
const decimal = /^\d*[.,]?\d+$/;
const fraction = /^(?:(\d+)[\s-]+)?(\d+)\/([1-9]\d*)$/; // "1-1/2" is "1 1/2"
const grouped = /^[1-9]\d{0,2}(?:[.,]\d{3})+$/; // "1,000", or one with three decimals

/** The value of a number before this word; nothing if it is ambiguous, such as "1.500". */
function readQuantity(text: string, word: string, isUnit: boolean): number | string | undefined {
  const plain = withPlainFractions(text);
  const [, whole = '0', upper, lower] = fraction.exec(plain) ?? [];
  if (lower) return Math.round((Number(whole) + Number(upper) / Number(lower)) * 1000) / 1000;
  if (grouped.test(plain)) {
    // Nobody weighs a thousandth of a gram, nor a thousand kilograms.
    if (/^(?:g|gr|grams?|ml|cc)$/i.test(word)) return plain.replace(/[.,]/g, '');
    if (!isUnit) return undefined;
  }
  if (decimal.test(plain)) return plain.replace(',', '.').replace(/^\./, '0.');
  const ends = plain.split(/\s?[-–]\s?/);
  const isRange = ends.length === 2 && ends.every((end) => decimal.test(end) || fraction.test(end));
  return isRange ? text.replaceAll(',', '.') : undefined;
}

/** The numbers of a line that may be its amount, each with the unit that follows it. */
function findAmounts(line: string, units: readonly string[]) {
  return [...line.matchAll(numbers)].flatMap(({ 0: text, index }) => {
    const rest = line.slice(index + text.length);
    // "B12", "80%" and "7-Up" are names.
    if (/[\w%/-]$/.test(line.slice(0, index)) || /^(?:%|-[a-z])/i.test(rest)) return [];
    const word = /^\s*(\S*)/.exec(rest)?.[1] ?? '';
    const unit = units.includes(word) ? word : '';
    const [, nextUnit = ''] = /^\s*\S+\s+[\d¼-¾⅐-⅞][\d/.,]*\s*(\S+)/.exec(rest) ?? [];
    // "2 x 400 g", "1 to 2 eggs", "150g/1 cup sugar", "1 cup 2 tbsp flour"
    const isPartial =
      /^\s*(?:[x×](?![a-z])|(?:(?:to|or|sampai|atau)\s+|[a-z]+\s?\/\s?)[\d¼-¾⅐-⅞])/i.test(rest) ||
      (unit !== '' && units.includes(nextUnit));
    const quantity = isPartial ? undefined : readQuantity(text, word, unit !== '');
    return [{ index, text, unit, quantity }];
  });
}

/** The one amount of a line: what it begins with, or else the only one that it can be. */
function findAmount(line: string, units: readonly string[]) {
  const amounts = findAmounts(line, units);
  const measured = amounts.filter(({ unit }) => unit);
  const [likely, ...others] = measured.length > 0 ? measured : amounts;
  const isSure = amounts[0]?.index === 0 ? likely === amounts[0] : others.length === 0;
  return isSure ? likely : undefined;
}

/** Takes quantity and unit out of a line. What can't be read for certain stays in the name. */
export function readIngredient(line: string, units: readonly string[]) {
  const { text = '', index = 0, unit = '', quantity } = findAmount(line, units) ?? {};
  const wordsOf = (part: string) => part.split(/\s+/).filter(Boolean);
  if (quantity === undefined) return { quantity: '', serving: '', name: wordsOf(line).join(' ') };

  const words = [...wordsOf(line.slice(0, index)), ...wordsOf(line.slice(index + text.length))];
  const serving =
    unit ||
    words
      .filter((word) => units.includes(word)) // "4 garlic cloves"
      .reduce((longest, word) => (word.length > longest.length ? word : longest), '');
  if (serving) words.splice(words.indexOf(serving), 1);
  return { quantity, serving, name: words.join(' ') };
}
