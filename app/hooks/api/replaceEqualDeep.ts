type Fields = Record<PropertyKey, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

const idOf = (value: Fields) => value['id'] ?? value['_id'];

/**
 * The new value, with every part of the old one that is the same still in its place: rows compare
 * their records, and only changed ones are drawn anew. Knows lists and records, of a class or plain;
 * a member that is undefined is the same as none.
 */
export function replaceEqualDeep(before: unknown, now: unknown): unknown {
  if (before === now || !isObject(before) || !isObject(now)) return now;
  if (Array.isArray(before) && Array.isArray(now)) return keepEntries(before, now);
  if (Array.isArray(before) !== Array.isArray(now)) return now;
  if (idOf(before) !== idOf(now)) return now; // another record, which a copy would only draw anew
  let isSame = Object.keys(before).every((name) => name in now || before[name] === undefined);
  const merged: Fields = Object.create(Object.getPrototypeOf(now));
  for (const name of Object.keys(now)) {
    merged[name] = replaceEqualDeep(before[name], now[name]);
    isSame &&= merged[name] === before[name];
  }
  return isSame ? before : merged;
}

/** By their places: one more comment may come to thousands. */
function keepEntries(before: unknown[], now: unknown[]) {
  const merged = now.map((entry, place) => replaceEqualDeep(before[place], entry));
  const isSame = merged.length === before.length && merged.every((entry, n) => entry === before[n]);
  return isSame ? before : merged;
}
