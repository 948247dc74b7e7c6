type Fields = Record<PropertyKey, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

const idOf = (value: Fields) => value['id'] ?? value['_id'];

/**
 * The new value, but with all parts that are equal taken from the old one. Rows compare records by
 * identity: without this every refetch would render all of them again. Handles lists and records,
 * plain or instances of a class; undefined equals a missing field.
 */
export function replaceEqualDeep(before: unknown, now: unknown): unknown {
  if (before === now || !isObject(before) || !isObject(now)) return now;
  if (Array.isArray(before) && Array.isArray(now)) return keepEntries(before, now);
  if (Array.isArray(before) !== Array.isArray(now)) return now;
  // Another record: comparing its fields would be a waste.
  if (idOf(before) !== idOf(now)) return now;
  let isSame = Object.keys(before).every((name) => name in now || before[name] === undefined);
  const merged: Fields = Object.create(Object.getPrototypeOf(now));
  for (const name of Object.keys(now)) {
    merged[name] = replaceEqualDeep(before[name], now[name]);
    isSame &&= merged[name] === before[name];
  }
  return isSame ? before : merged;
}

/**
 * Compares entries at the same index. Going through a list by its keys, as above, would be slow: a
 * recipe may have thousands of comments.
 */
function keepEntries(before: unknown[], now: unknown[]) {
  const merged = now.map((entry, index) => replaceEqualDeep(before[index], entry));
  const isSame =
    merged.length === before.length && merged.every((entry, index) => entry === before[index]);
  return isSame ? before : merged;
}
