/**
 * How the pages of a long list are read, so that it costs the same however much of it is loaded:
 *
 * - The first page is always read again, with as many as it takes to meet what is known.
 * - So are the pages in sight. All others are old then, and read when somebody comes to them.
 * - Between records that follow one another on the server nothing stays, nor before the first and behind
 *   the last. So what was deleted goes, and what was added has its place, wherever it was.
 * - A list ends shortly behind what is in sight; more is loaded as the reader goes on. What lies before
 *   that stays, or it would move under the reader's eyes.
 */
import { replaceEqualDeep } from './replaceEqualDeep';

/** One fetched page as the cache holds it; the last one has no next page. */
export interface Page<T> {
  data: T[];
  nextPage?: number;
  total?: number; // records on all pages
  number?: number; // that it had on the server
  isOld?: boolean; // more may have happened there since
}
type Numbered<T> = Page<T> & { number: number };

export interface PageSource<T> {
  fetchPage: (page: number) => Promise<Page<T>>;
  /** What makes a record one and the same. */
  identify: (record: T) => unknown;
}

type IsInSight<T> = (page: Page<T>) => boolean;

/** The list without what lies further behind all that is in sight. */
export function shorten<T>(pages: Page<T>[], isInSight: IsInSight<T>, pagesBehind: number) {
  const last = Math.max(0, pages.findLastIndex(isInSight)) + pagesBehind;
  if (last >= pages.length - 1) return pages;
  return pages.slice(0, last + 1).map((page, index) => ({ nextPage: index + 2, ...page }));
}

/** How far off records may be from where they were: one that was moved to another place is further. */
const reach = (records: readonly unknown[]) => 2 * records.length;

/** Puts pages that follow one another on the server in the place of what was known there. */
function replace<T>(pages: Numbered<T>[], run: Numbered<T>[], { identify }: PageSource<T>) {
  const idsIn = (some: Page<T>[]) => some.flatMap(({ data }) => data.map(identify));
  const known = idsIn(pages);
  const fresh = idsIn(run);
  const isFresh = new Set(fresh);
  const number = run[0]?.number ?? 1;
  const places = known.flatMap((id, place) => (isFresh.has(id) ? place : []));
  const middle = number === 1 ? 0 : (places[places.length >> 1] ?? 0);
  const near = places.filter((place) => Math.abs(place - middle) <= reach(fresh));

  const unplaced = idsIn(pages.filter((page) => page.number <= number)).length;
  const first = number === 1 ? 0 : (near[0] ?? unplaced);
  // Where somebody new comes next, those known to come there are gone, or further on.
  const goesOn = run.at(-1)?.nextPage && near.includes(known.indexOf(fresh.at(-1)));
  const last = goesOn ? (near.at(-1) ?? first) : known.length;

  const part = (isIn: (place: number) => boolean) => {
    let place = 0;
    return pages
      .map((page) => {
        const begin = place;
        place += page.data.length;
        const data = page.data.filter(
          (record, index) => isIn(begin + index) && !isFresh.has(identify(record))
        );
        return data.length === page.data.length ? page : { ...page, data };
      })
      .filter(({ data }) => data.length > 0);
  };
  return [...part((place) => place < first), ...run, ...part((place) => place > last)];
}

const moved = <T>({ number, nextPage, ...page }: Numbered<T>, by: number) => ({
  ...page,
  number: number + by,
  ...(nextPage !== undefined && { nextPage: nextPage + by }),
});

/** A list while pages of it are read. */
class Reading<T> {
  readonly fresh = new Map<number, Numbered<T>>();
  private readonly before: Map<unknown, T>;
  pages: Numbered<T>[];

  constructor(
    known: Page<T>[],
    private readonly source: PageSource<T>
  ) {
    this.pages = known.map((page, index) => ({ number: index + 1, ...page }));
    const records = known.flatMap(({ data }) => data);
    this.before = new Map(records.map((record) => [source.identify(record), record]));
  }

  private readonly knows = (record: T) => this.before.has(this.source.identify(record));
  knowsAny = ({ data }: Page<T>) => data.some(this.knows);
  knowsAll = ({ data }: Page<T>) => data.every(this.knows);

  async fetch(number: number) {
    const { fetchPage, identify } = this.source;
    const page = await fetchPage(number);
    const data = page.data.map(
      (record) => replaceEqualDeep(this.before.get(identify(record)), record) as T
    );
    this.fresh.set(number, { ...page, data, number });
    return page;
  }

  /** Puts a page in its place, together with those around it that were read as well. */
  put(number: number) {
    let first = number;
    while (this.fresh.has(first - 1)) first -= 1;
    const run: Numbered<T>[] = [];
    for (let page = this.fresh.get(first); page; page = this.fresh.get(page.number + 1)) {
      run.push(page);
    }
    this.pages = replace(this.pages, run, this.source);
  }

  async readBeginning() {
    const most = this.pages.length;
    const known = [...this.before.keys()];
    const isMet = () => {
      const records = [...this.fresh.values()].flatMap(({ data }) =>
        data.map(this.source.identify)
      );
      const place = known.indexOf(records.at(-1));
      return place >= 0 && place <= reach(records);
    };
    this.pages = this.pages.map((page) => ({ ...page, isOld: true }));
    let page = await this.fetch(1);
    while (!isMet() && page.nextPage && this.fresh.size < most) {
      page = await this.fetch(this.fresh.size + 1);
    }
    this.put(1);
    const added = this.fresh.size - 1;
    if (added > 0) this.pages = this.pages.map((one) => (one.isOld ? moved(one, added) : one));
  }

  /** Reads what is old and in sight by then: the reader may scroll meanwhile. */
  async readInSight(isInSight: IsInSight<T>) {
    const most = this.fresh.size + this.pages.length;
    while (this.fresh.size < most) {
      const place = this.pages.findIndex((page) => page.isOld && isInSight(page));
      let number = this.pages[place]?.number;
      if (number === undefined) return;
      // Where it isn't there any more, what came or went before it has moved it.
      const there = this.fresh.get(number);
      const step = there && this.pages.indexOf(there) < place ? 1 : -1;
      while (this.fresh.has(number)) number += step;
      if (number < 1) return;
      await this.fetch(number);
      this.put(number);
    }
  }
}

/** Reads the beginning of a list again, and what is in sight. */
export async function refetchPages<T>(
  known: Page<T>[],
  isInSight: IsInSight<T>,
  source: PageSource<T>
) {
  const list = new Reading(known, source);
  await list.readBeginning();
  await list.readInSight(isInSight);
  return list.pages;
}

/** Reads what has come in sight since. */
export async function fetchInSight<T>(
  known: Page<T>[],
  isInSight: IsInSight<T>,
  source: PageSource<T>
) {
  const list = new Reading(known, source);
  await list.readInSight(isInSight);
  return list.pages;
}

/** Reads on behind the last page, until something new is there. */
export async function fetchNext<T>(known: Page<T>[], source: PageSource<T>) {
  const list = new Reading(known, source);
  const last = known.at(-1);
  let number = last?.nextPage ?? 1;
  let page = await list.fetch(number);
  const hasShrunk = (page.total ?? 0) < (last?.total ?? 0);
  // What has left the list since drew others onto pages before, where nobody would read them.
  if (hasShrunk || last?.isOld) {
    for (let before = number - 1; before > 0; before -= 1) {
      if (list.knowsAny(await list.fetch(before))) break;
    }
  }
  // What was added since moved known ones here: the list would never go on.
  while (page.nextPage && list.knowsAll(page) && list.fresh.size <= known.length) {
    number = page.nextPage;
    page = await list.fetch(number);
  }
  list.put(number);
  return list.pages;
}
