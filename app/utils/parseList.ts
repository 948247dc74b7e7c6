/** A stored list. Empty if it is unreadable: otherwise the app would fail at every start. */
export function parseList<Entry>(json: string | null | undefined): Entry[] {
  try {
    const list: unknown = JSON.parse(json ?? '');
    return Array.isArray(list) ? list.filter((entry) => entry !== null) : [];
  } catch {
    return [];
  }
}
