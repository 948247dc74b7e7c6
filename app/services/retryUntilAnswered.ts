import { failedReply, isUnanswered } from '@/models/http';
import { getOwnId } from '@/store/ownId';

const PAUSE = 1000; // ms
const TRIES = 3;

/**
 * Retries a request after a lost reply. Only for requests that may safely run twice. After a
 * sign-out it stops, or it would run as the next user. With `waitsForConnection` it goes on for as
 * long as there is no connection, for work in the background.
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
