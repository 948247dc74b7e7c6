/**
 * The entries of a reply. Throws if there is no list, so that an error page never gets into the
 * cache.
 */
export const entriesOf = <T>({ data }: { data: T[] }) => data.filter(Boolean);
