/** Puts fetched pages into a cached list, though that may have changed on the server since. */
import { type NumberedPage, type Page, recordsOf } from './page';

type Identify<T> = (record: T) => unknown;

const filterRecords = <T>(pages: NumberedPage<T>[], test: (record: T) => boolean) =>
  pages.map((page) => {
    const data = page.data.filter(test);
    return data.length === page.data.length ? page : { ...page, data };
  });
const isFilled = ({ data }: Page<unknown>) => data.length > 0;

/**
 * Sorts old records into those above and those below a run of fetched pages. The others are in the
 * run, or gone.
 *
 * For example, A B C D E F G are cached. On the server C was deleted, and G has moved to the top.
 * Page 1 is fetched: G A B D.
 *
 * - C was between B and D. These still follow each other, so C is gone.
 * - E and F were between D and G. Now G comes before D: it has moved, and says nothing about E and
 *   F. They stay, below the page.
 */
function splitAround<T>(old: T[], run: NumberedPage<T>[], identify: Identify<T>) {
  const isFirst = run[0]?.number === 1;
  const isLast = !run.at(-1)?.nextPage;
  const indexInRun = new Map(recordsOf(run).map((record, index) => [identify(record), index]));
  // Stretches of records that are not in the run. `above` is the index of the one above that is.
  const stretches = [{ records: [] as T[], above: isFirst ? -1 : NaN }];
  for (const record of old) {
    const index = indexInRun.get(identify(record));
    if (index === undefined) stretches.at(-1)?.records.push(record);
    else stretches.push({ records: [], above: index });
  }
  const end = isLast ? Infinity : NaN;
  const kept = stretches.map(({ records, above }, n) =>
    above < (stretches[n + 1]?.above ?? end) ? [] : records
  );
  // A few records may have moved far, so the run belongs where most of its records were.
  let middle = Math.ceil(kept.length / 2);
  if (isFirst) middle = 0;
  if (isLast) middle = kept.length;
  return {
    above: new Set(kept.slice(0, middle).flat()),
    below: new Set(kept.slice(middle).flat()),
  };
}

/** Puts a run of consecutive pages that were just fetched into the list. */
export function insertPages<T>(
  pages: NumberedPage<T>[],
  run: NumberedPage<T>[],
  identify: Identify<T>
): NumberedPage<T>[] {
  const first = run[0]?.number ?? 1;
  const next = run.at(-1)?.nextPage;
  if (first === 1 && !next) return run;
  // Pages that aren't old are in the order of their numbers. The run takes its position between two
  // of them, among the old ones.
  const start = pages.findLastIndex(({ number, isOld }) => !isOld && number < first) + 1;
  const rest = pages.slice(start);
  const length = next ? rest.findIndex(({ number, isOld }) => !isOld && number >= next) : -1;
  const old = length < 0 ? rest : rest.slice(0, length);
  const { above, below } = splitAround(recordsOf(old), run, identify);
  const fetched = new Set(recordsOf(run).map(identify));
  const isElsewhere = (record: T) => !fetched.has(identify(record));
  return [
    ...filterRecords(pages.slice(0, start), isElsewhere),
    ...filterRecords(old, (record) => above.has(record)).filter(isFilled),
    ...run,
    ...filterRecords(old, (record) => below.has(record)).filter(isFilled),
    ...filterRecords(rest.slice(old.length), isElsewhere),
  ];
}
