import { isUnanswered } from '@/models/http';
import { getOwnId } from '@/store/ownId';

const PAUSE = 1000; // ms
const TRIES = 3;

/**
 * For what may be asked twice, because the second time changes nothing: after a lost reply it is
 * asked again, but never as whoever is signed in by then.
 */
export async function untilAnswered<T>(send: () => Promise<T>): Promise<T> {
  const id = getOwnId();
  for (let tries = 1; ; tries += 1) {
    try {
      return await send();
    } catch (error) {
      if (!isUnanswered(error) || tries === TRIES) throw error;
      await new Promise((next) => setTimeout(next, PAUSE));
      if (getOwnId() !== id) throw error;
    }
  }
}
