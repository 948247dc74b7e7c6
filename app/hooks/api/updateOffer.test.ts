/*
 * Checks which latest versions must be installed over 6.0.0, by whether an offer comes back.
 */
import { necessaryUpdate } from './updateOffer';

// The first differing part decides: 6.0.1 is newer by its third, and 5.9.9 is older by its first,
// whatever follows.
test.each([
  ['6.0.1', false, false],
  ['6.0.1', true, true],
  ['6.1', true, true],
  ['6.0', true, false], // a missing part is never newer
  ['7.0.0', false, true],
  ['5.9.9', true, false],
  ['6.0.0', true, false],
  ['soon', true, false],
])('version %s, required: %s', (version, isRequired, isNecessary) => {
  const texts = { title: '', description: [], updateLabel: '', updateLaterLabel: '' };
  const offer = necessaryUpdate({ version, isRequired, image: null, ...texts }, '6.0.0');
  expect(offer !== undefined).toBe(isNecessary);
});
