type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null;

/**
 * What a reply holds, as the app can rely on it: null and missing are the same, so one default does for
 * both, and a list of records holds nothing else. It is changed in place, for nobody else has it yet.
 */
export function cleaned(value: unknown): unknown {
  if (!isRecord(value)) return value;
  if (Array.isArray(value)) {
    const records = value.filter(isRecord);
    return records.length > 0 ? records.map(cleaned) : value.filter((entry) => entry !== null);
  }
  for (const name of Object.keys(value)) {
    const member = value[name];
    if (member === null) value[name] = undefined;
    else if (typeof member === 'object') value[name] = cleaned(member);
  }
  return value;
}
