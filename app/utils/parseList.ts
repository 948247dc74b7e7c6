/** The entries of a list that the device keeps as JSON. One that can't be read must not stop its reader for good. */
export function parseList<Entry>(json: string | null | undefined): Entry[] {
  try {
    const list: unknown = JSON.parse(json ?? '');
    return Array.isArray(list) ? list.filter((entry) => entry !== null) : [];
  } catch {
    return [];
  }
}
