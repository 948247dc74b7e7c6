/*
 * Checks both address lookups, the choice of content language and the splitting of phone numbers.
 */
import {
  getCountryFromPhoneNumber,
  getGeoapifyCountry,
  getGeoJSCountry,
  getLanguage,
} from './country';

test('the country of the internet address', async () => {
  expect([await getGeoJSCountry(), await getGeoapifyCountry()]).toEqual(['SG', 'SG']);
});

test.each([
  ['ID', 'id'],
  ['id', 'id'],
  ['SG', 'en'],
  ['', 'en'],
  [undefined, 'en'],
])('content for country %p is in "%s"', (country, language) => {
  expect(getLanguage(country)).toBe(language);
});

// "+62-81-2" first becomes 62812, whose leading 62 matches Indonesia and leaves 812; "081" matches
// no dial code and comes back whole.
test.each([
  ['+62-81-2', 'ID', '812'],
  ['6591234567', 'SG', '91234567'],
  ['081', undefined, '081'],
  ['', undefined, ''],
])('phone number "%s" is one of %p with "%s"', (number, code, suffix) => {
  const { country, suffix: rest } = getCountryFromPhoneNumber(number);
  expect([country?.value, rest]).toEqual([code, suffix]);
});
