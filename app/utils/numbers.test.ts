/*
 * Pins how counts, sizes, times and recipe quantities are written, with tables of inputs and
 * expected results. Quantities pass through `computeQuantity` for scaling and `decimalToFraction`
 * for writing; `scaleQuantity` joins both and also handles ranges.
 */
import {
  abbreviateNumber,
  byteToMB,
  formatVideoTime,
  genRanHex,
  secondToDuration,
} from './numbers';
import { computeQuantity, decimalToFraction, scaleQuantity } from './quantities';

// The number of digits picks the letter: 12,345,678 has eight, so it is divided by 1000 twice and
// gets "M".
test.each([
  [null as unknown as number, '0'],
  [999, '999'],
  [1000, '1.0K'],
  [1150, '1.2K'],
  [12_345_678, '12.3M'],
  [999_999, '1000.0K'],
])('%d is shortened to %s', (count, text) => {
  expect(abbreviateNumber(count)).toBe(text);
});

test.each([
  [0, '00:00'],
  [5_999, '00:05'],
  [65_000, '01:05'],
  [3_725_000, '1:02:05'],
])('a video of %d ms lasts %s', (length, text) => {
  expect(secondToDuration(length)).toBe(text);
});

test.each([
  [65.7, '01:05'],
  [NaN, '00:00'],
  [3_725, '01:02:05'],
  [36_000, '10:00:00'],
])('a player at %d s shows %s', (time, text) => {
  expect(formatVideoTime(time)).toBe(text);
});

test('sizes and random ids', () => {
  expect(byteToMB(1_500_000)).toBe('1.5');
  expect(genRanHex(18)).toMatch(/^[0-9a-f]{18}$/);
});

// Results are rounded to two decimals: 3/4 for 3 instead of 10 is 0.225, so 0.23. Original
// servings of 0 leave the amount unscaled.
test.each([
  ['1 1/2', 4, 2, 3],
  ['1 1/2', 3, 2, 2.25],
  ['1/3', 1, 1, 0.33],
  ['1.5', 3, 2, 2.25],
  ['1', 1, 20, 0.05],
  ['', 4, 2, 0],
  ['1  1/2', 1, 1, NaN],
  ['1/2/3', 1, 1, NaN],
  ['1/0', 1, 1, NaN],
  ['3/4', 3, 10, 0.23],
  ['1,5', 1, 1, NaN],
  ['a pinch', 1, 1, NaN],
  ['200', 1, 0, 200],
])('"%s" for %d instead of %d servings is %d', (quantity, servings, originalServings, result) => {
  expect(computeQuantity({ quantity, servings, originalServings })).toBe(result);
});

test.each([
  [0.5, ' 1/2'],
  [1.5, '1 1/2'],
  ['2.4', '2 2/5'],
  [0.333, ' 1/3'],
  [0.3333, '0.3333'],
  [1.05, '1.05'],
  [3, '3'],
  [0, 0],
  ['', ''],
])('a cook writes %p as %p', (quantity, text) => {
  expect(decimalToFraction(quantity)).toBe(text);
});

// "1-1/2" for 4 would run from 2 down to 1, so it is no range and stays as written.
test.each([
  ['400-500', 4, '800-1000'],
  ['2 – 3', 4, '4 – 6'],
  ['1/2-1', 3, '3/4-1 1/2'],
  ['½–1½', 1, '1/4–3/4'],
  ['1/3-1/2', 2, '1/3-1/2'],
  ['1 ½', 4, '3'],
  ['1-1/2', 4, '1-1/2'],
  ['7-Up', 4, '7-Up'],
  ['a pinch', 4, 'a pinch'],
  ['', 4, ''],
])('"%s" in a recipe for 2: for %d it is "%s"', (quantity, servings, text) => {
  const ingredient = { quantity, servings, originalServings: 2 };
  expect(scaleQuantity(ingredient, decimalToFraction)).toBe(text);
});
