/*
 * Resolves in a later task, after promise callbacks that are already waiting.
 */
import type { nextTask as onPhones } from './nextTask';

export const nextTask: typeof onPhones = () => new Promise((next) => setTimeout(next));
