const ROWS = 4; // from one carousel to the next

/** Which of so many carousels stands before a row, and which page of its own: each round shows the next. */
export function carouselAt(rowNumber: number, count: number) {
  const turn = rowNumber / ROWS - 1;
  if (turn < 0 || !Number.isInteger(turn)) return undefined;
  return { slot: turn % count, page: Math.floor(turn / count) + 1 };
}
