/**
 * Hooks for sign-in and sign-out. Whatever lasts as long as a sign-in (chat socket, caches, push
 * topics …) registers here, beside its own code.
 */
import type { OwnUser } from '@/models/records';

import { submitSentry } from './crashReports';

const beginnings = new Map<string, (user: OwnUser) => unknown>();
const endings = new Map<string, () => unknown>();

/** Runs with every sign-in, and at the start if a user is signed in. */
export function onSignIn(what: string, begin: (user: OwnUser) => unknown) {
  beginnings.set(what, begin);
}

export function onSignOut(what: string, end: () => unknown) {
  endings.set(what, end);
}

/** The app doesn't wait for these. */
export function beginSession(user: OwnUser) {
  for (const [what, begin] of beginnings) void attempt(what, () => begin(user));
}

export async function endSession() {
  for (const [what, end] of endings) await attempt(what, end);
}

/** An error in one doesn't stop the others. */
async function attempt(what: string, step: () => unknown) {
  try {
    await step();
  } catch (error) {
    submitSentry(`@session.@${what}`, error);
  }
}
