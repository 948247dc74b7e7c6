import { numberingPrefixPattern, urlRegex } from './constants';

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

test.each([
  ['12. Boil water', 'Boil water'],
  ['1 - Mix', 'Mix'],
  ['1-2 Boil', 'Boil'],
  ['1. 2. Mix', '2. Mix'],
  ['Mix 2 eggs', 'Mix 2 eggs'],
])('"%s" without its number is "%s"', (line, text) => {
  expect(line.replace(numberingPrefixPattern, '').trim()).toBe(text);
});
