/**
 * A record's list of texts, which is JSON. Entries that aren't texts are "". Empty if it is
 * unreadable; undefined without a list.
 */
export function parseTexts(json: string | null | undefined): string[] | undefined {
  if (!json || json === 'null') return undefined;
  try {
    const list: unknown = JSON.parse(json);
    if (Array.isArray(list)) return list.map((entry) => (typeof entry === 'string' ? entry : ''));
  } catch {
    // Not reported: the record is just as broken the next time.
  }
  return [];
}
