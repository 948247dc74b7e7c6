/** Reads lists, addresses and other parameters that aren't plain texts or numbers. */
import type { Address } from '../../app/models/records';
import { malformed, text, type Ask } from '../call';

type Fields = Record<string, unknown>;

export function filled(fields: Fields, name: string): string {
  return text(fields, name) || malformed(name);
}

/** One of a few numbers, or null when there is none. */
export function choice<const T extends number>(
  fields: Fields,
  name: string,
  allowed: readonly T[]
): T | null {
  const sent = text(fields, name, '');
  return sent === '' ? null : (allowed.find((one) => String(one) === sent) ?? malformed(name));
}

const isAddress = (value: unknown): value is Address =>
  typeof value === 'string' && /^https?:\/\/[^\s?#]+$/.test(value);

export function address(fields: Fields, name: string): Address | null {
  const sent = text(fields, name, '');
  return sent === '' ? null : isAddress(sent) ? sent : malformed(name);
}

/** A list, sent as such or as its JSON text. */
export function list(fields: Fields, name: string): unknown[] {
  let sent = fields[name];
  try {
    if (typeof sent === 'string') sent = JSON.parse(sent);
  } catch {
    malformed(name);
  }
  return Array.isArray(sent) ? sent : malformed(name);
}

export function addresses(fields: Fields, name: string): Address[] {
  const sent = list(fields, name);
  return sent.every(isAddress) ? sent : malformed(name);
}

export function texts(fields: Fields, name: string): string[] {
  const sent = list(fields, name);
  return sent.every((one) => typeof one === 'string') ? sent : malformed(name);
}

export function object(value: unknown, name: string): Fields {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
    ? { ...value }
    : malformed(name);
}

/** The search text, without surplus blanks. */
export const wanted = ({ query }: Ask) => text(query, 'query', '').trim().replace(/\s+/g, ' ');

/** Tells whether one of some texts contains the search text, whatever its case. */
export function search(ask: Ask): (...found: string[]) => boolean {
  const query = wanted(ask).toLowerCase();
  // Tests may have removed a name.
  return (...found) => found.some((one?: string | null) => one?.toLowerCase().includes(query));
}
