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
  // Stretches of old records that aren't in the run. Between each two stands one that is: `borders`
  // has its index there.
  const stretches: T[][] = [[]];
  const borders: number[] = [];
  for (const record of old) {
    const index = indexInRun.get(identify(record));
    if (index === undefined) stretches.at(-1)?.push(record);
    else {
      borders.push(index);
      stretches.push([]);
    }
  }
  const kept = stretches.map((records, n) => {
    const above = borders[n - 1] ?? (isFirst ? -1 : undefined);
    const below = borders[n] ?? (isLast ? Infinity : undefined);
    const isGone = above !== undefined && below !== undefined && above < below;
    return isGone ? [] : records;
  });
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
  // Pages that aren't old are in the order of their numbers. The run goes between two of them, and
  // replaces or divides the pages that are there.
  const start = pages.findLastIndex(({ number, isOld }) => !isOld && number < first) + 1;
  const isAfterRun = ({ number, isOld }: NumberedPage<T>, index: number) =>
    index >= start && !isOld && next !== undefined && number >= next;
  const following = pages.findIndex(isAfterRun);
  const end = following < 0 ? pages.length : following;
  const between = pages.slice(start, end);
  const { above, below } = splitAround(recordsOf(between), run, identify);
  const fetched = new Set(recordsOf(run).map(identify));
  const isElsewhere = (record: T) => !fetched.has(identify(record));
  return [
    ...filterRecords(pages.slice(0, start), isElsewhere),
    ...filterRecords(between, (record) => above.has(record)).filter(isFilled),
    ...run,
    ...filterRecords(between, (record) => below.has(record)).filter(isFilled),
    ...filterRecords(pages.slice(end), isElsewhere),
  ];
}
