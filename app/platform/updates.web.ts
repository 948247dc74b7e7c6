import type { followUpdates as onPhones } from './updates';

/** A page is always up to date. */
export const followUpdates: typeof onPhones = () => {};
