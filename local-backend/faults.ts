/** Faults that tests set for requests: late, refused, lost or odd replies. */
import type { Reply } from './http';

export interface Fault {
  path: string; // may contain * and **
  method?: string;
  match?: object; // fields of the query or body
  skip?: number; // how many requests pass before it
  times?: number; // how many it affects: 1 by default, all with 0
  delay?: number; // ms
  hold?: true; // until it is released
  status?: number;
  body?: unknown;
  empty?: true; // replies with 200 and no body
  drop?: true; // cuts the connection
  after?: true; // the call is carried out first
  without?: string[]; // fields that are missing from the reply
}

export interface SetFault extends Fault {
  n: number;
  seen: number;
  /** Lets the held requests go. */
  held: (() => void)[];
}

interface Asked {
  method: string;
  path: string;
  query: object;
  body: unknown;
}

/** The first fault that matches; each one counts the requests that it has seen. */
export function findFault(faults: SetFault[], asked: Asked): SetFault | undefined {
  return faults.find((fault) => {
    const { method = asked.method, match = {}, skip = 0, times = 1 } = fault;
    const fits =
      method === asked.method &&
      pathFits(fault.path, asked.path) &&
      holds({ ...asked.query, ...Object(asked.body) }, match);
    if (!fits) return false;
    fault.seen += 1;
    return fault.seen > skip && (times === 0 || fault.seen <= skip + times);
  });
}

/** `*` stands for one segment or a part of it, `**` for any number of them. */
export function pathFits(pattern: string, path: string): boolean {
  const parts = pattern.replace(/^\/+/, '').split(/(\*+)/);
  const source = parts.map((part) => {
    if (part.startsWith('**')) return '.*';
    return part === '*' ? '[^/]*' : part.replace(/[\\^$.|?+()[\]{}]/g, '\\$&');
  });
  return new RegExp(`^${source.join('')}$`).test(path);
}

/** Whether `whole` has all members of `part`; 5 and "5" count as the same. */
function holds(whole: unknown, part: unknown): boolean {
  if (typeof part !== 'object' || part === null) return String(whole) === String(part);
  const members = new Map(Object.entries(Object(whole)));
  return Object.entries(part).every(([name, value]) => holds(members.get(name), value));
}

/** The reply with the fault; null cuts the connection. */
export async function spoil(
  fault: SetFault,
  carryOut: () => Promise<Reply | null>
): Promise<Reply | null> {
  const done = fault.after ? await carryOut() : null;
  if (fault.delay) await new Promise((go) => setTimeout(go, fault.delay));
  if (fault.hold) await new Promise<void>((go) => fault.held.push(go));
  if (fault.drop) return null;
  if (fault.empty) return { status: 200 };
  if (fault.status !== undefined || fault.body !== undefined) {
    return { status: fault.status ?? 200, body: fault.body ?? { message: 'spoiled by a fault' } };
  }
  const reply = done ?? (await carryOut());
  return reply && fault.without ? leaveOut(fault.without, reply) : reply;
}

/** The reply without these fields, in all of its records. */
function leaveOut(names: string[], { body, ...reply }: Reply): Reply {
  const left = JSON.stringify(body, (name, value) => (names.includes(name) ? undefined : value));
  return left === undefined ? reply : { ...reply, body: JSON.parse(left) };
}

/** Lets the held requests go on, and holds none any more. */
export function release(fault: SetFault): void {
  delete fault.hold;
  for (const go of fault.held.splice(0)) go();
}
