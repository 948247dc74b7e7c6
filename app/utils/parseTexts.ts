/**
 * The texts of a list that a record holds as JSON, each in its place: what is no text is empty. A
 * list that can't be read counts as empty; without a list there is nothing.
 */
export function parseTexts(json: string | null | undefined): string[] | undefined {
  if (!json || json === 'null') return undefined;
  try {
    const list: unknown = JSON.parse(json);
    if (Array.isArray(list)) return list.map((entry) => (typeof entry === 'string' ? entry : ''));
  } catch {
    // Reported by nobody: the record stays broken however often it is read.
  }
  return [];
}
