/** Makes the addresses and times of the sample data, relative to the back end and its start. */
import type { Address, Time } from '../../app/models/records';

export const DAY = 86_400_000;

export function frame(origin: string, now: Date) {
  const at = (days: number, minutes = 0): Time =>
    new Date(now.getTime() + days * DAY + minutes * 60_000).toISOString();
  /** The same moment in Singapore time, without a time zone. */
  const local = (days: number, minutes = 0): Time => at(days, minutes + 8 * 60).slice(0, 19);
  return {
    now: now.getTime(),
    file: (path: string): Address => `${origin}/files/${path}`,
    web: (path: string): Address => `${origin}/web/${path}`,
    /** A share link to a place in the app. */
    link: (place: string): Address => `${origin}/l/to/${encodeURI(place)}`,
    at,
    local,
    /** A full hour in that time. */
    hour: (days: number, hour: number): Time =>
      `${local(days).slice(0, 10)}T${String(hour).padStart(2, '0')}:00:00`,
    /** Days until the next Sunday there, from 1. */
    toSunday: 7 - new Date(`${local(0)}Z`).getUTCDay(),
    date: (days: number): Time => at(days).slice(0, 10),
  };
}

export type Frame = ReturnType<typeof frame>;
