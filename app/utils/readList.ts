import type { Json } from '@/models/records';

/** The list that a record holds as JSON text; null when there is none or it can't be read. */
export function readList<T>(text: Json<T[]> | null | undefined): T[] | null {
  try {
    const list: unknown = JSON.parse(text || 'null');
    return Array.isArray(list) ? list : null;
  } catch {
    return null;
  }
}
