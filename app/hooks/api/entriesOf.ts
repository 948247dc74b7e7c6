/** The entries of a reply. Without a list it fails: whatever came instead must not get into the cache. */
export const entriesOf = <T>({ data }: { data: T[] }) => data.filter(Boolean);
