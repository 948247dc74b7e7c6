/*
 * Checks how texts share four lines, including when one fills the space exactly.
 */
import { clampLines } from './clampLines';

const text = (lines: number) => Array.from({ length: lines }, (_, index) => `line ${index + 1}`);

test.each([
  { laidOut: [1], shown: 1 },
  { laidOut: [1, 1], shown: 2 },
  { laidOut: [1, 3], shown: 2 },
  { laidOut: [6, 1], shown: 1, clipped: 4 },
  { laidOut: [4, 1], shown: 1, clipped: 4 }, // it would fit, but leave no space for the next one
  { laidOut: [1, 5], shown: 2, clipped: 3 },
  { laidOut: [1, 1, 1, 1], count: 5, shown: 4, clipped: 1 },
])('of texts with $laidOut lines four lines show $shown', ({ laidOut, count, shown, clipped }) => {
  // In the last case `count` exceeds the texts laid out, so the fourth isn't the last and is
  // clipped despite fitting.
  const clamp = clampLines(laidOut.map(text), count ?? laidOut.length, 4);
  expect(clamp).toEqual({ shown, ...(clipped && { clipped: text(clipped) }) });
});
