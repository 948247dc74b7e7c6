/** The store: one table of records for each kind, all in memory, in the order of the sample data. */
import { refuse, type Store, type Table } from './call';
import type { Sample } from './stored';

export function fillStore(sample: Sample): Store {
  const tables = Object.entries(sample).map(([kind, records]) => [kind, table<Row>(records)]);
  return Object.fromEntries(tables);
}

type Row = { id: number };

function table<T extends Row>(sample: T[]): Table<T> {
  // A copy, so that no change reaches the sample data itself.
  const records = new Map(structuredClone(sample).map((record) => [record.id, record]));
  let lastId = Math.max(999, ...records.keys());
  const need = (id: number) => records.get(id) ?? refuse(404);

  return {
    get: (id) => records.get(id),
    need,
    all: () => [...records.values()],
    filter: (test) => [...records.values()].filter(test),
    find: (test) => [...records.values()].find(test),
    add(fields) {
      const id = fields.id ?? lastId + 1;
      lastId = Math.max(lastId, id);
      const record = { ...fields, id } as T;
      records.set(id, record);
      return record;
    },
    change: (id, fields) => Object.assign(need(id), fields),
    remove: (id) => void records.delete(id),
  };
}
