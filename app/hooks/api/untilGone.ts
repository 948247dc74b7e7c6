import { failureOf, isUnanswered } from '@/models/http';

import { ownProfile } from './ownProfile';

const PAUSE = 1000; // ms
const TRIES = 3;

/**
 * For what may be asked twice, because the second time changes nothing: after a lost reply it is
 * asked again, but never as whoever is signed in by then.
 */
export async function untilAnswered<T>(send: () => Promise<T>): Promise<T> {
  const { id } = ownProfile();
  for (let tries = 1; ; tries += 1) {
    try {
      return await send();
    } catch (error) {
      if (!isUnanswered(error) || tries === TRIES) throw error;
      await new Promise((next) => setTimeout(next, PAUSE));
      if (ownProfile().id !== id) throw error;
    }
  }
}

/**
 * Deleting or reporting what isn't there any more has worked too: the reply to an earlier try may have
 * been lost.
 */
export const untilGone = (remove: () => Promise<unknown>) =>
  untilAnswered(remove).catch((error: unknown) => {
    if (failureOf(error) !== 'missing') throw error;
  });
