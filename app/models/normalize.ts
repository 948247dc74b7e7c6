type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null;

const lengths = new WeakMap<unknown[], number>();

/** The length of a list as the server sent it, null entries included. */
export const lengthAsSent = (list: unknown[]) => lengths.get(list) ?? list.length;

/**
 * Normalizes a reply: null becomes undefined, so that one default covers both, and null entries of
 * lists are removed. Mutates the reply, which nothing else uses yet.
 */
export function normalize(value: unknown): unknown {
  if (!isRecord(value)) return value;
  if (Array.isArray(value)) {
    const records = value.filter(isRecord);
    const list =
      records.length > 0 ? records.map(normalize) : value.filter((entry) => entry !== null);
    lengths.set(list, value.length);
    return list;
  }
  for (const name of Object.keys(value)) {
    const member = value[name];
    if (member === null) value[name] = undefined;
    else if (typeof member === 'object') value[name] = normalize(member);
  }
  return value;
}
