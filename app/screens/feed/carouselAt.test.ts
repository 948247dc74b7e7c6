/*
 * Checks carouselAt for nine carousels: rows without one, the first and last slot, and the step to
 * further pages.
 */
import { carouselAt } from './carouselAt';

test.each([
  [1, undefined],
  [3, undefined],
  [6, undefined],
  [4, { slot: 0, page: 1 }],
  [36, { slot: 8, page: 1 }],
  [40, { slot: 0, page: 2 }],
  [72, { slot: 8, page: 2 }],
  [76, { slot: 0, page: 3 }],
])('nine carousels take turns before every fourth row: row %i', (rowNumber, carousel) => {
  expect(carouselAt(rowNumber, 9)).toEqual(carousel);
});
