/**
 * How cached records change after an action of the user or an event from the server. A cached
 * record is never changed in place, or rows that compare records would keep the old picture: it is
 * replaced by a changed copy, and everything else in the cache stays as it is.
 */
import type { QueryKey } from '@tanstack/react-query';

import { failureOf } from '@/models/http';
import type { Person } from '@/models/records';
import { onSignOut } from '@/services/session';

import { patchInFlight, patchLocally } from './optimisticUpdates';
import type { Page } from './pagedList';
import { queryClient } from './queryClient';
import { cachePlaces, type RecordKind, type RecordKinds } from './queryKeys';
import { replaceEqualDeep } from './replaceEqualDeep';

/** Gives the changed copy, the same record to leave it, or null to take it out of its list. */
type Change<T> = (record: T) => T | null;

/** The record with these fields changed; it stays an instance of its class. */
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

/** A page of a longer list, or a titled section with its list. */
function isPage<T>(entry: unknown): entry is Page<T> {
  return (
    typeof entry === 'object' && entry !== null && 'data' in entry && Array.isArray(entry.data)
  );
}

/** Applies a change to every record of every entry whose key begins with `key`. */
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
    // A page that shows a record goes on showing it: leaving is the screen's own step.
    return entry ? (change(entry as T) ?? entry) : entry;
  });
}

/** Chat messages have their id under another name. */
export type Identified = { id: number | string } | { _id: string };
export const idOf = (record: Identified) => ('_id' in record ? record._id : record.id);

/** Deleted or reported by the user: what tells of their making may come only after that. */
const gone = new Set<string>();
const nameOf = (key: QueryKey, id: number | string) => `${key[0]} ${id}`;
onSignOut('goneRecords', () => gone.clear());

/** Takes a record out of every list under `key`, for good. */
export function removeRecord(key: QueryKey, id: number | string) {
  gone.add(nameOf(key, id));
  patchRecords<Identified>(key, (record) => (idOf(record) === id ? null : record));
}

export const isRemoved = (key: QueryKey, record: Identified) => gone.has(nameOf(key, idOf(record)));

/** Puts a record first or last into every list under `key` that doesn't hold it yet. */
export function addRecord<T extends Identified>(key: QueryKey, record: T, where: 'first' | 'last') {
  if (isRemoved(key, record)) return;
  const added = (list: T[]) => (where === 'first' ? [record, ...list] : [...list, record]);
  const isThere = (list: T[]) => list.some((other) => idOf(other) === idOf(record));
  patchEntries(key, (entry) => {
    if (Array.isArray(entry)) return isThere(entry) ? entry : added(entry);
    if (!isPaged<T>(entry) || entry.pages.some((page) => isThere(page.data))) return entry;
    const target = where === 'first' ? 0 : entry.pages.length - 1;
    const pages = entry.pages.map((page, index) =>
      index === target ? { ...page, data: added(page.data) } : page
    );
    return { ...entry, pages };
  });
}

/**
 * Applies a change to every entry under `key`, and to what is being fetched there: that may have left the
 * server before the change.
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

/** Changes one record wherever it is cached; null takes it, or the row that holds it, out. */
export function patchRecord<Kind extends RecordKind>(
  kind: Kind,
  id: number,
  change: Change<RecordKinds[Kind]>
) {
  type Row = { [Member in Kind]?: RecordKinds[Kind] | null };
  for (const [name, { as, kinds }] of Object.entries(cachePlaces)) {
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

/** The new name and picture of a person, wherever something that they made or said is cached. */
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

// A page that finds its record gone takes it out of the lists: they would go on leading there.
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'error') return;
  if (failureOf(event.action.error) !== 'missing') return;
  const [name, id] = event.query.queryKey;
  for (const [place, { as, kinds }] of Object.entries(cachePlaces)) {
    if (place !== name || as !== 'record') continue;
    for (const kind of kinds) patchRecord(kind, Number(id), () => null);
  }
});

/** Recipes and posts with the same id stand side by side among a challenge's submissions. */
const isOfKind = (record: object, kind: RecordKind) =>
  !('submissionType' in record) || record.submissionType === kind;

/** A copy of a record out of any list that is cached, to show until the record itself is there. */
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
