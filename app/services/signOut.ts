/**
 * What lives only as long as somebody is signed in (the chat socket, caches, push topics …) says
 * here, once and beside its own code, how it ends. Signing out runs them all.
 */
import { submitSentry } from './crashReports';

const endings = new Map<string, () => unknown>();

export function onSignOut(what: string, end: () => unknown) {
  endings.set(what, end);
}

/** One that fails doesn't keep the others from running. */
export async function endSignIn() {
  for (const [what, end] of endings) {
    try {
      await end();
    } catch (error) {
      submitSentry(`@handleLogout.@${what}`, error);
    }
  }
}
