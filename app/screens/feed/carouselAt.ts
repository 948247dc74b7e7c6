const ROWS = 4; // from one carousel to the next

/**
 * Which carousel comes before a row, and which of its pages. When all have been shown, they start
 * again with their next page.
 */
export function carouselAt(rowNumber: number, count: number) {
  const turn = rowNumber / ROWS - 1;
  if (turn < 0 || !Number.isInteger(turn)) return undefined;
  return { slot: turn % count, page: Math.floor(turn / count) + 1 };
}
