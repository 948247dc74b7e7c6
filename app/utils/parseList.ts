/** A stored list; empty if it is unreadable, or its reader would fail at every start. */
export function parseList<Entry>(json: string | null | undefined): Entry[] {
  try {
    const list: unknown = JSON.parse(json ?? '');
    return Array.isArray(list) ? list.filter((entry) => entry !== null) : [];
  } catch {
    return [];
  }
}
