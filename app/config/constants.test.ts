/*
 * Runs the link pattern and the list-marker pattern over sample texts, with matching and refused
 * forms side by side.
 */
import { numberingPrefixPattern, urlRegex } from './constants';

// Only the first letter of the scheme may be a capital, and the match must span the whole text.
test.each([
  ['https://shop.test/a?b=1', true],
  ['Https://www.shop.test', true],
  ['http://shop.test', false],
  ['HTTPS://shop.test', false],
  ['see https://shop.test', false],
  ['https://shop.test/a b', false],
])('product link %s: %s', (text, isAccepted) => {
  expect(urlRegex.test(text)).toBe(isAccepted);
});

// At most one marker goes, so "1. 2. Mix" keeps "2. Mix"; a dash before another number is a range
// and stays.
test.each([
  ['12. Boil water', 'Boil water'],
  ['1.Boil', 'Boil'],
  ['1 - Mix', 'Mix'],
  ['3) Mix', 'Mix'],
  ['1.2.3 Mix', 'Mix'],
  ['1. 2. Mix', '2. Mix'],
  ['1. 200 g sugar', '200 g sugar'],
  ['3.', ''],
  ['Mix 2 eggs', 'Mix 2 eggs'],
  ['10 minutes later, stir', '10 minutes later, stir'],
  ['2-3 minutes on each side', '2-3 minutes on each side'],
  ['2 - 3 minutes on each side', '2 - 3 minutes on each side'],
  ['200 g sugar', '200 g sugar'],
  ['1.5 kg of flour', '1.5 kg of flour'],
])('"%s" without its number is "%s"', (line, text) => {
  expect(line.replace(numberingPrefixPattern, '').trim()).toBe(text);
});
