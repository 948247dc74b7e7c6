/**
 * How a long list is refetched. React Query would fetch all loaded pages again, one after the
 * other: hundreds of requests after a short break of the connection. Instead:
 *
 * - The first page is always fetched, and the next ones until they contain a record that was
 *   cached.
 * - The visible pages are fetched. All others are marked `isOld`, and fetched when the user
 *   scrolls to them.
 * - Between two fetched records that are neighbours on the server, cached ones are removed. So
 *   deleted records disappear, and new ones get their place.
 * - Pages far below the visible ones are dropped, and load again as the user scrolls. Pages above
 *   them stay, or the list would jump.
 */
import { replaceEqualDeep } from './replaceEqualDeep';

/** One fetched page as the cache holds it; the last one has no next page. */
export interface Page<T> {
  data: T[];
  nextPage?: number;
  total?: number; // records on all pages
  number?: number; // the page's number on the server
  isOld?: boolean; // not refetched yet
}
type Numbered<T> = Page<T> & { number: number };

export interface PageSource<T> {
  fetchPage: (page: number) => Promise<Page<T>>;
  /** Identifies a record. */
  identify: (record: T) => unknown;
  /** Sorts the records of a list that live events add to. */
  order?: ((a: T, b: T) => number) | undefined;
}

type IsInSight<T> = (page: Page<T>) => boolean;

/** The list without the pages that are far below the visible ones. */
export function shorten<T>(pages: Page<T>[], isInSight: IsInSight<T>, pagesBehind: number) {
  const last = Math.max(0, pages.findLastIndex(isInSight)) + pagesBehind;
  if (last >= pages.length - 1) return pages;
  return pages.slice(0, last + 1).map((page, index) => ({ nextPage: index + 2, ...page }));
}

/**
 * How many places a record may have moved. A record further away was moved on purpose, and doesn't
 * tell where the page belongs.
 */
const reach = (records: readonly unknown[]) => 2 * records.length;

/** Replaces a part of the cached list with a run of fetched pages. */
function replace<T>(pages: Numbered<T>[], run: Numbered<T>[], { identify }: PageSource<T>) {
  const idsIn = (some: Page<T>[]) => some.flatMap(({ data }) => data.map(identify));
  const known = idsIn(pages);
  const fresh = idsIn(run);
  const isFresh = new Set(fresh);
  const number = run[0]?.number ?? 1;
  // A next page overlaps only the end of the list. A livestream that its host changes comes to the
  // top, and again on its own page.
  const isNext = Number(run.at(-1)?.number) > Number(pages.at(-1)?.number);
  const overlap = isNext ? known.length - fresh.length : 0;
  const places = known.flatMap((id, place) => (isFresh.has(id) && place >= overlap ? place : []));
  const middle = number === 1 ? 0 : (places[places.length >> 1] ?? 0);
  const near = places.filter((place) => Math.abs(place - middle) <= reach(fresh));

  const unplaced = idsIn(pages.filter((page) => page.number <= number)).length;
  const first = number === 1 ? 0 : (near[0] ?? unplaced);
  // If the run ends with a record that wasn't cached, the cached ones after it were deleted, or
  // come later.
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

const MOST_NEW = 5; // pages

/** The state of one refetch. */
class Reading<T> {
  readonly fresh = new Map<number, Numbered<T>>();
  private readonly before: Map<unknown, T>;
  pages: Numbered<T>[];

  constructor(
    known: Page<T>[],
    private readonly source: PageSource<T>
  ) {
    const records = known.flatMap(({ data }) => data);
    this.before = new Map(records.map((record) => [source.identify(record), record]));
    // Live events add records to the last loaded page. Unsorted, all that follows such a record
    // would be removed when the page that it belongs to is fetched.
    const { order } = source;
    if (order) records.sort(order);
    this.pages = known.map((page, index) => ({
      number: index + 1,
      ...page,
      ...(order && { data: records.splice(0, page.data.length) }),
    }));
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

  /** Puts a fetched page into the list, together with its fetched neighbours. */
  put(number: number) {
    let first = number;
    while (this.fresh.has(first - 1)) first -= 1;
    const run: Numbered<T>[] = [];
    for (let page = this.fresh.get(first); page; page = this.fresh.get(page.number + 1)) {
      run.push(page);
    }
    this.pages = replace(this.pages, run, this.source);
  }

  async readBeginning(isInSight: IsInSight<T>) {
    const { pages } = this;
    const top = pages[0]?.data.slice(0, 1) ?? [];
    // More may have come than was cached, and whoever reads below the top would lose their place.
    const isReadOn = () => pages.some(isInSight) && !isInSight({ data: top });
    const most = () => Math.max(pages.length, isReadOn() ? MOST_NEW : 0);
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
    while (!isMet() && page.nextPage && this.fresh.size < most()) {
      page = await this.fetch(this.fresh.size + 1);
    }
    this.put(1);
    const added = this.fresh.size - 1;
    if (added > 0) this.pages = this.pages.map((one) => (one.isOld ? moved(one, added) : one));
  }

  /**
   * Fetches visible pages that are old. Looks again after each one, because the user may scroll
   * meanwhile.
   */
  async readInSight(isInSight: IsInSight<T>) {
    const most = this.fresh.size + this.pages.length;
    while (this.fresh.size < most) {
      const place = this.pages.findIndex((page) => page.isOld && isInSight(page));
      let number = this.pages[place]?.number;
      if (number === undefined) return;
      // If that page was fetched already, records before it were added or deleted, and these are on
      // a neighbouring page now.
      const there = this.fresh.get(number);
      const step = there && this.pages.indexOf(there) < place ? 1 : -1;
      while (this.fresh.has(number)) number += step;
      if (number < 1) return;
      await this.fetch(number);
      this.put(number);
    }
  }
}

/** Refetches the beginning of a list, and the visible pages. */
export async function refetchPages<T>(
  known: Page<T>[],
  isInSight: IsInSight<T>,
  source: PageSource<T>
) {
  const list = new Reading(known, source);
  await list.readBeginning(isInSight);
  await list.readInSight(isInSight);
  return list.pages;
}

/** Fetches old pages that have become visible. */
export async function fetchInSight<T>(
  known: Page<T>[],
  isInSight: IsInSight<T>,
  source: PageSource<T>
) {
  const list = new Reading(known, source);
  await list.readInSight(isInSight);
  return list.pages;
}

/** Fetches the next page, and further ones until there is a new record. */
export async function fetchNext<T>(known: Page<T>[], source: PageSource<T>) {
  const list = new Reading(known, source);
  const last = known.at(-1);
  let number = last?.nextPage ?? 1;
  let page = await list.fetch(number);
  const hasShrunk = (page.total ?? 0) < (last?.total ?? 0);
  // Deleted records have moved others onto the previous page, which nobody would fetch again.
  if (hasShrunk || last?.isOld) {
    for (let before = number - 1; before > 0; before -= 1) {
      if (list.knowsAny(await list.fetch(before))) break;
    }
  }
  // New records at the top may have moved cached ones onto this page. Without a new record at its
  // end, the list would ask for the same page forever.
  while (page.nextPage && list.knowsAll(page) && list.fresh.size <= known.length) {
    number = page.nextPage;
    page = await list.fetch(number);
  }
  list.put(number);
  return list.pages;
}
