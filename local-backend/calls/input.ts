/** Reads the parameters that only these calls have; see `text` and its like for the plain ones. */
import type { Address } from '../../app/models/records';
import { refuse, text, type Ask } from '../call';

type Fields = Record<string, unknown>;

export function filled(fields: Fields, name: string): string {
  return text(fields, name) || refuse(400);
}

/** One of a few numbers, or null when there is none. */
export function choice<const T extends number>(
  fields: Fields,
  name: string,
  allowed: readonly T[]
): T | null {
  const sent = text(fields, name, '');
  return sent === '' ? null : (allowed.find((one) => String(one) === sent) ?? refuse(400));
}

const isAddress = (value: unknown): value is Address =>
  typeof value === 'string' && /^https?:\/\/[^\s?#]+$/.test(value);

export function address(fields: Fields, name: string): Address | null {
  const sent = text(fields, name, '');
  return sent === '' ? null : isAddress(sent) ? sent : refuse(400);
}

/** A list, sent as such or as its JSON text. */
export function list(fields: Fields, name: string): unknown[] {
  let sent = fields[name];
  try {
    if (typeof sent === 'string') sent = JSON.parse(sent);
  } catch {
    refuse(400);
  }
  return Array.isArray(sent) ? sent : refuse(400);
}

export function addresses(fields: Fields, name: string): Address[] {
  const sent = list(fields, name);
  return sent.every(isAddress) ? sent : refuse(400);
}

export function texts(fields: Fields, name: string): string[] {
  const sent = list(fields, name);
  return sent.every((one) => typeof one === 'string') ? sent : refuse(400);
}

export function object(value: unknown): Fields {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
    ? { ...value }
    : refuse(400);
}

/** The call's text search: ignores case and matches anywhere, so that an empty text finds all. */
export function search({ query }: Ask): (...found: string[]) => boolean {
  const wanted = text(query, 'query', '').toLowerCase();
  return (...found) => found.some((one) => one.toLowerCase().includes(wanted));
}
