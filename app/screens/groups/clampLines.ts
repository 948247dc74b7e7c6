interface Clamp {
  shown: number; // number of visible texts
  clipped?: string[]; // the lines left for the last of them, if it doesn't fit
}

/** Clamps several texts to a number of lines that they share; `laidOut` has the lines of each. */
export function clampLines(laidOut: readonly string[][], count: number, maxLines: number): Clamp {
  let left = maxLines;
  for (const [index, lines] of laidOut.entries()) {
    const isLast = index === count - 1;
    if (lines.length > left || (lines.length === left && !isLast)) {
      return { shown: index + 1, clipped: lines.slice(0, left) };
    }
    left -= lines.length;
  }
  return { shown: count };
}
