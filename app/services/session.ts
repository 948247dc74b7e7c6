/**
 * What lives only as long as somebody is signed in (the chat socket, caches, push topics …) says
 * here, once and beside its own code, how it begins and how it ends.
 */
import type { OwnUser } from '@/models/records';

import { submitSentry } from './crashReports';

const beginnings = new Map<string, (user: OwnUser) => unknown>();
const endings = new Map<string, () => unknown>();

/** Runs with every sign-in, and when the app starts with somebody signed in. */
export function onSignIn(what: string, begin: (user: OwnUser) => unknown) {
  beginnings.set(what, begin);
}

export function onSignOut(what: string, end: () => unknown) {
  endings.set(what, end);
}

/** Nothing waits for these: the user is in at once. */
export function beginSession(user: OwnUser) {
  for (const [what, begin] of beginnings) void attempt(what, () => begin(user));
}

export async function endSession() {
  for (const [what, end] of endings) await attempt(what, end);
}

/** One that fails doesn't keep the others from running. */
async function attempt(what: string, step: () => unknown) {
  try {
    await step();
  } catch (error) {
    submitSentry(`@session.@${what}`, error);
  }
}
