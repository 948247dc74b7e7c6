/**
 * How a long list is refetched. React Query would fetch all loaded pages again, one after the
 * other: hundreds of requests after a short break of the connection. Instead:
 *
 * - The first page is always fetched, and the next ones until they end with a record that was
 *   cached.
 * - The visible pages are fetched. All others are marked `isOld`, and fetched when the user scrolls
 *   to them.
 * - Pages far below the visible ones are dropped, and load again as the user scrolls. Pages above
 *   them stay, or the list would jump.
 *
 * The list may change on the server between any two requests. Its pages then overlap, or leave
 * something out. `insertPages` and `findOutdated` see to it that in the end nothing is missing.
 */
import { insertPages } from './insertPages';
import { type NumberedPage, type Page, recordsOf } from './page';
import { replaceEqualDeep } from './replaceEqualDeep';

export interface PageSource<T> {
  fetchPage: (page: number) => Promise<Page<T>>;
  /** Identifies a record. */
  identify: (record: T) => unknown;
}

type IsInSight<T> = (page: Page<T>) => boolean;

/** The list without the pages that are far below the visible ones. */
export function shorten<T>(pages: Page<T>[], isInSight: IsInSight<T>, pagesBelow: number) {
  const last = Math.max(0, pages.findLastIndex(isInSight)) + pagesBelow;
  if (last >= pages.length - 1) return pages;
  return pages.slice(0, last + 1).map((page, index) => ({ nextPage: index + 2, ...page }));
}

/** Adds a record that is new on the server. */
export function addToPages<T>(pages: Page<T>[], record: T, where: 'first' | 'last'): Page<T>[] {
  // It counts, or it would make up for a deleted one: `readNext` compares the totals.
  const counted = pages.map((page) =>
    page.total === undefined ? page : { ...page, total: page.total + 1 }
  );
  const [first, last] = [counted[0], counted.at(-1)];
  if (!first || !last) return pages;
  if (where === 'first') return [{ ...first, data: [record, ...first.data] }, ...counted.slice(1)];
  return last.nextPage && !last.isAnnounced
    ? [...counted, { ...last, data: [record], isOld: false, isAnnounced: true }]
    : [...counted.slice(0, -1), { ...last, data: [...last.data, record] }];
}

/** The index of the first visible page that is old, or that has a gap above it. */
export const findOutdated = <T>(pages: Page<T>[], isInSight: IsInSight<T>) =>
  pages.findIndex((page, index) => {
    const above = pages[index - 1];
    const hasGap = above && !above.isOld && Number(page.number) > Number(above.nextPage);
    return (page.isOld || hasGap) && isInSight(page);
  });

const MOST_NEW_PAGES = 5; // to fetch until the cached ones are reached

/** Fetches pages, and puts them into the cached list. */
class PageReader<T> {
  private readonly cached: Map<unknown, T>;
  private readonly announced: T[];
  private readonly fetched = new Map<number, NumberedPage<T>>();
  private pages: NumberedPage<T>[];

  constructor(
    pages: Page<T>[],
    private readonly source: PageSource<T>
  ) {
    const loaded = pages.filter(({ isAnnounced }) => !isAnnounced);
    this.pages = loaded.map((page, index) => ({ number: index + 1, ...page }));
    this.cached = new Map(recordsOf(loaded).map((record) => [source.identify(record), record]));
    this.announced = recordsOf(pages.filter(({ isAnnounced }) => isAnnounced));
  }

  private readonly isCached = (record: T | undefined) =>
    record !== undefined && this.cached.has(this.source.identify(record));

  private async fetch(number: number) {
    const { fetchPage, identify } = this.source;
    const page = await fetchPage(number);
    const data = page.data.map(
      (record) => replaceEqualDeep(this.cached.get(identify(record)), record) as T
    );
    const { nextPage, ...rest } = page;
    const hasNext = nextPage !== undefined && nextPage > number; // else it would never end
    const fetched = { ...rest, data, number, ...(hasNext && { nextPage }) };
    this.fetched.set(number, fetched);
    return fetched;
  }

  /** Puts a fetched page into the list, together with its fetched neighbours. */
  private insert(page: NumberedPage<T>) {
    // If the total has changed, a record may have moved from one page to the other unseen.
    const others = [...this.fetched.values()].filter(({ total }) => total === page.total);
    const run = [page];
    const before = () => others.find(({ nextPage }) => nextPage === run[0]?.number);
    const after = () => others.find(({ number }) => number === run.at(-1)?.nextPage);
    for (let one = before(); one; one = before()) run.unshift(one);
    for (let one = after(); one; one = after()) run.push(one);
    this.pages = insertPages(this.pages, run, this.source.identify);
  }

  private async read(number: number) {
    const page = await this.fetch(number);
    this.insert(page);
    return page;
  }

  /** Reads page 1, and the next ones until they reach what is cached. The rest becomes old. */
  async readBeginning(isInSight: IsInSight<T>) {
    const { identify } = this.source;
    const { pages } = this;
    const firstRecord = recordsOf(pages).slice(0, 1);
    // If what is cached isn't reached it is dropped, and whoever reads further down lands at the top.
    const isFurtherDown = () => pages.some(isInSight) && !isInSight({ data: firstRecord });
    const mostPages = () => Math.max(pages.length, isFurtherDown() ? MOST_NEW_PAGES : 0);

    const first = await this.fetch(1);
    let last = first;
    while (!this.isCached(last.data.at(-1)) && last.nextPage && this.fetched.size < mostPages()) {
      last = await this.fetch(last.nextPage);
    }
    const reached = last.data.at(-1);
    const before =
      reached &&
      pages.find(({ data }) => data.some((record) => identify(record) === identify(reached)));
    const shift = before ? last.number - before.number : 0; // pages that the records have moved by
    this.pages = before
      ? pages.map((page) => ({ ...page, isOld: true, number: page.number + shift }))
      : [];
    this.insert(first);
  }

  /** The number of the page that may have what an old page had, or what a gap above it lacks. */
  private numberFor(index: number) {
    const { pages, fetched } = this;
    const above = pages[index - 1];
    const likely = (!above?.isOld && above?.nextPage) || (pages[index]?.number ?? 1);
    // It lies between the nearest ones that were fetched just now.
    const isFetched = ({ number, isOld }: NumberedPage<T>) => !isOld && fetched.has(number);
    const lowest = pages[pages.slice(0, index).findLastIndex(isFetched)]?.nextPage ?? 1;
    const highest = (pages.slice(index).find(isFetched)?.number ?? Infinity) - 1;
    return Math.max(lowest, Math.min(likely, highest));
  }

  /** Looks again after each page, because the user may scroll meanwhile. */
  async readInSight(isInSight: IsInSight<T>) {
    const most = this.fetched.size + this.pages.length;
    while (this.fetched.size < most) {
      const index = findOutdated(this.pages, isInSight);
      if (index < 0) return;
      const number = this.numberFor(index);
      if (this.fetched.has(number)) return;
      await this.read(number);
    }
  }

  async readNext() {
    const { length } = this.pages;
    // An old last page may be followed by another one by now.
    await this.readInSight((page) => page === this.pages.at(-1));
    const last = this.pages.at(-1);
    const number = last ? last.nextPage : 1;
    if (!number) return;
    let page = await this.read(number);
    const hasFewer = Number(page.total) < Number(last?.total);
    if (hasFewer && !this.isCached(page.data[0])) page = await this.readBack(page);
    // New records at the top may have moved cached ones onto this page. Without a new record at its
    // end, the list would ask for the same page forever.
    while (page.nextPage && page.data.every(this.isCached) && this.fetched.size <= length) {
      page = await this.read(page.nextPage);
    }
  }

  /**
   * Reads the pages before this one until they reach what is cached: deleted records have moved
   * others there, and nobody would fetch them again.
   */
  private async readBack(page: NumberedPage<T>) {
    let before = page;
    do before = await this.read(before.number - 1);
    while (before.number > 1 && !before.data.some(this.isCached));
    return before.total === page.total ? page : this.read(page.number); // changed meanwhile
  }

  /** The list, at its end the announced records that no page contains yet. */
  get list(): Page<T>[] {
    const { identify } = this.source;
    const last = this.pages.at(-1);
    if (!last?.nextPage || this.announced.length === 0) return this.pages;
    const loaded = new Set(recordsOf(this.pages).map(identify));
    const data = this.announced.filter((record) => !loaded.has(identify(record)));
    return [...this.pages, { ...last, data, isOld: false, isAnnounced: true }];
  }
}

/** Refetches the beginning of a list, and the visible pages. */
export async function refetchPages<T>(
  pages: Page<T>[],
  isInSight: IsInSight<T>,
  source: PageSource<T>
) {
  const reader = new PageReader(pages, source);
  await reader.readBeginning(isInSight);
  await reader.readInSight(isInSight);
  return reader.list;
}

/** Fetches old pages that have become visible. */
export async function fetchInSight<T>(
  pages: Page<T>[],
  isInSight: IsInSight<T>,
  source: PageSource<T>
) {
  const reader = new PageReader(pages, source);
  await reader.readInSight(isInSight);
  return reader.list;
}

/** Fetches the next page, and further ones until there is a new record. */
export async function fetchNext<T>(pages: Page<T>[], source: PageSource<T>) {
  const reader = new PageReader(pages, source);
  await reader.readNext();
  return reader.list;
}
