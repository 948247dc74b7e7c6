/** One page as the cache holds it; the last one has no next page. */
export interface Page<T> {
  data: T[];
  nextPage?: number;
  total?: number; // records on all pages
  number?: number; // the page's number on the server, or its likely number if it is old
  isOld?: boolean; // not refetched yet
  /** Live events have added these records to the end, and the pages before them aren't loaded. */
  isAnnounced?: boolean;
}
export type NumberedPage<T> = Page<T> & { number: number };

export const recordsOf = <T>(pages: readonly Page<T>[]) => pages.flatMap(({ data }) => data);
