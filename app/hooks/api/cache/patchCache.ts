/**
 * Changes cached records after a user's action or a live event. A record is never mutated: rows
 * compare records by identity and would keep showing the old one. It is replaced by a changed copy,
 * and everything else in the cache stays as it is.
 */
import type { QueryKey } from '@tanstack/react-query';

import { failureOf } from '@/models/http';
import type { Person } from '@/models/records';
import { onSignOut } from '@/services/session';

import { addToPages } from './listPages';
import { patchInFlight, patchLocally } from './optimisticUpdates';
import type { Page } from './page';
import { queryClient } from './queryClient';
import { cacheContents, type RecordKind, type RecordKinds } from './queryKeys';
import { replaceEqualDeep } from './replaceEqualDeep';

/**
 * Returns a changed copy, the same record to leave it alone, or null to remove it from its list.
 */
type Change<T> = (record: T) => T | null;

/** A copy of the record with these fields changed. It stays an instance of its class. */
export function withFields<T extends object>(record: T, fields: Partial<T>): T {
  return Object.assign(Object.create(Object.getPrototypeOf(record)), record, fields);
}

function changeList<T>(list: T[], change: Change<T>): T[] {
  const next = list.map(change);
  return next.every((record, index) => record === list[index])
    ? list
    : next.filter((record) => record !== null);
}

function isPaged<T>(entry: unknown): entry is { pages: Page<T>[] } {
  return typeof entry === 'object' && entry !== null && 'pages' in entry;
}

/** A page of a longer list, or a section with a title and a list. */
function isPage<T>(entry: unknown): entry is Page<T> {
  return (
    typeof entry === 'object' && entry !== null && 'data' in entry && Array.isArray(entry.data)
  );
}

/** Changes all records in all entries whose key begins with `key`. */
export function patchRecords<T extends object>(key: QueryKey, change: Change<T>) {
  const changePage = (page: Page<T>) => {
    const data = changeList(page.data, change);
    return data === page.data ? page : { ...page, data };
  };
  patchEntries(key, (entry) => {
    if (isPaged<T>(entry)) {
      const pages = changeList(entry.pages, changePage);
      return pages === entry.pages ? entry : { ...entry, pages };
    }
    if (Array.isArray(entry)) return changeList<T>(entry, change);
    if (isPage<T>(entry)) return changePage(entry);
    // A page that shows the record keeps it: the screen itself decides when to close.
    return entry ? (change(entry as T) ?? entry) : entry;
  });
}

/** Chat messages have `_id`, all other records `id`. */
export type Identified = { id: number | string } | { _id: string };
export const idOf = (record: Identified) => ('_id' in record ? record._id : record.id);

/**
 * Deleted or reported by the user. The event that announces a record may arrive after that, and
 * must not add it again.
 */
const gone = new Set<string>();
const nameOf = (key: QueryKey, id: number | string) => `${key[0]} ${id}`;
onSignOut('goneRecords', () => gone.clear());

/** Removes a record for good from every list under `key`. */
export function removeRecord(key: QueryKey, id: number | string) {
  gone.add(nameOf(key, id));
  patchRecords<Identified>(key, (record) => (idOf(record) === id ? null : record));
}

export const isRemoved = (key: QueryKey, record: Identified) => gone.has(nameOf(key, idOf(record)));

/** Adds a record to the start or end of every list under `key` that doesn't have it yet. */
export function addRecord<T extends Identified>(key: QueryKey, record: T, where: 'first' | 'last') {
  if (isRemoved(key, record)) return;
  const added = (list: T[]) => (where === 'first' ? [record, ...list] : [...list, record]);
  const isThere = (list: T[]) => list.some((other) => idOf(other) === idOf(record));
  patchEntries(key, (entry) => {
    if (Array.isArray(entry)) return isThere(entry) ? entry : added(entry);
    if (!isPaged<T>(entry) || entry.pages.some((page) => isThere(page.data))) return entry;
    return { ...entry, pages: addToPages(entry.pages, record, where) };
  });
}

/**
 * Changes every entry under `key`, and the replies in flight for them: they may be older than the
 * change.
 */
export function patchEntries(key: QueryKey, change: (entry: unknown) => unknown) {
  for (const query of queryClient.getQueryCache().findAll({ queryKey: key })) {
    const patch = () => {
      const { data, dataUpdatedAt: updatedAt } = query.state;
      const next = data === undefined ? data : change(data);
      if (next !== data) queryClient.setQueryData(query.queryKey, next, { updatedAt });
    };
    patch();
    patchInFlight(query, patch);
  }
}

/** Changes one record wherever it is cached. Null removes it, or the row that holds it. */
export function patchRecord<Kind extends RecordKind>(
  kind: Kind,
  id: number,
  change: Change<RecordKinds[Kind]>
) {
  type Row = { [Member in Kind]?: RecordKinds[Kind] | null };
  for (const [name, { as, kinds }] of Object.entries(cacheContents)) {
    if (!kinds.includes(kind)) continue;
    if (as === 'rows') {
      patchRecords<Row>([name], (row) => {
        const record = row[kind];
        if (record?.id !== id) return row;
        const next = change(record);
        if (next === record) return row;
        return next && withFields<Row>(row, { [kind]: next } as Row);
      });
    } else {
      patchRecords<RecordKinds[Kind]>(as === 'record' ? [name, id] : [name], (record) =>
        record.id === id && isOfKind(record, kind) ? change(record) : record
      );
    }
  }
}

/** Updates a person's name and picture in everything that is cached. */
export function changePerson({ id, name, avatar }: Person) {
  const change = (value: unknown): unknown => {
    if (typeof value !== 'object' || value === null) return value;
    const members = Object.entries(value).map(([key, member]) =>
      key === 'user' && member?.id === id
        ? [key, withFields(member, { name, avatar })]
        : [key, change(member)]
    );
    const copy = Array.isArray(value) ? [] : Object.create(Object.getPrototypeOf(value));
    return Object.assign(copy, Object.fromEntries(members));
  };
  patchEntries([], (entry) => replaceEqualDeep(entry, change(entry)));
}

// If a page finds its record deleted, the record is removed from the lists, which would otherwise
// still link to it.
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'error') return;
  if (failureOf(event.action.error) !== 'missing') return;
  const [queried, id] = event.query.queryKey;
  for (const [name, { as, kinds }] of Object.entries(cacheContents)) {
    if (name !== queried || as !== 'record') continue;
    for (const kind of kinds) patchRecord(kind, Number(id), () => null);
  }
});

/** A challenge's submissions mix recipes and posts, which may have the same id. */
const isOfKind = (record: object, kind: RecordKind) =>
  !('submissionType' in record) || record.submissionType === kind;

/** A copy of a record from any cached list, to show until the record itself has loaded. */
export function findRecord<Kind extends RecordKind>(kind: Kind, id: number) {
  let found: RecordKinds[Kind] | undefined;
  patchLocally(() =>
    patchRecord(kind, id, (record) => {
      found ??= record;
      return record;
    })
  );
  return found;
}
