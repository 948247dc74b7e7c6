type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null;

const lengths = new WeakMap<unknown[], number>();

/** How many entries a list of a reply had when it came, with those that held nothing. */
export const lengthAsSent = (list: unknown[]) => lengths.get(list) ?? list.length;

/**
 * What a reply holds, as the app can rely on it: null and missing are the same, so one default does for
 * both, and a list of records holds nothing else. It is changed in place, for nobody else has it yet.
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
