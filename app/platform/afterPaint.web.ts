/*
 * Resolves in a later timer task, after the running code and its promise callbacks.
 */
import type { afterPaint as onPhones } from './afterPaint';

export const afterPaint: typeof onPhones = () => new Promise((next) => setTimeout(next));
