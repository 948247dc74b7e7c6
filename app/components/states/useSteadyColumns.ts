import { useState } from 'react';

interface Options<T> {
  columns: number;
  keyOf: (entry: T, index: number) => string;
}

/**
 * Keeps the entries of a list with several columns in their rows while others come above them. One
 * more would move each to the next column, and render all rows again, which a browser's scroll
 * anchoring can't follow. So new ones that don't fill a row are left out until the user is back at
 * the top. Call `onVisibleRows` with the entries that are visible.
 */
export function useSteadyColumns<T>(data: readonly T[], { columns, keyOf }: Options<T>) {
  const [first, setFirst] = useState<string>(); // the first entry when the top was last visible
  const place =
    first === undefined ? -1 : data.findIndex((one, index) => keyOf(one, index) === first);
  const entries = place > 0 ? data.slice(place % columns) : data;
  const [top] = entries;
  return {
    entries,
    onVisibleRows(seen: readonly T[]) {
      if (columns === 1 || seen.length === 0 || top === undefined) return;
      const key = keyOf(top, 0);
      if (seen.some((one, index) => keyOf(one, index) === key)) setFirst(undefined);
      else if (place < 0) setFirst(key);
    },
  };
}
