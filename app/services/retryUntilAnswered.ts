import { failedReply, isUnanswered } from '@/models/http';
import { getOwnId } from '@/store/ownId';

const PAUSE = 1000; // ms
const TRIES = 3;

/**
 * For what may be asked twice, because the second time changes nothing: after a lost reply it is
 * asked again, but never as whoever is signed in by then. `waitsForConnection` waits for a connection that is
 * lost, however long; for what goes on in the background and is kept nowhere.
 */
export async function retryUntilAnswered<T>(
  send: () => Promise<T>,
  waitsForConnection = false
): Promise<T> {
  const id = getOwnId();
  for (let tries = 1; ; tries += 1) {
    try {
      return await send();
    } catch (error) {
      const mayWait = tries < TRIES || (waitsForConnection && !failedReply(error));
      if (!isUnanswered(error) || !mayWait) throw error;
      await new Promise((next) => setTimeout(next, PAUSE));
      if (getOwnId() !== id) throw error;
    }
  }
}
