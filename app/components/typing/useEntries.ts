import { useRef, useState } from 'react';

import { genRanHex } from '@/utils/numbers';

/** Rows with a key each, which stays when others come, go or change. */
export interface Entry<Row> {
  key: string;
  row: Row;
}

const withKey = <Row>(row: Row): Entry<Row> => ({ key: genRanHex(8), row });

/** A list that is being written. It begins with `rows`, and from then on tells what changes. */
export function useEntries<Row>(rows: Row[], onChange: (rows: Row[]) => void) {
  const [entries, setEntries] = useState(() => rows.map(withKey));
  const latest = useRef(entries); // two fields may commit before the next render
  const change = (next: (now: Entry<Row>[]) => Entry<Row>[]) => {
    latest.current = next(latest.current);
    setEntries(latest.current);
    onChange(latest.current.map(({ row }) => row));
  };
  return {
    entries,
    append: (added: Row[]) => change((now) => [...now, ...added.map(withKey)]),
    /** Replaces a row by others; without any it is removed. */
    replace: (key: string, [row, ...more]: Row[]) =>
      change((now) =>
        now.flatMap((entry) => {
          if (entry.key !== key) return entry;
          return row === undefined ? [] : [{ key, row }, ...more.map(withKey)];
        })
      ),
    sort: (sorted: Entry<Row>[]) => change(() => sorted),
  };
}
