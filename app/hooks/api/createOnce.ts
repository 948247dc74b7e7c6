import { isUnanswered, type Reply } from '@/models/http';

import { ownProfile } from './ownProfile';

/**
 * The server may have made a record though its reply got lost. Then it is among the user's newest,
 * and must not be made a second time.
 */
export async function createOnce<T>(
  creation: Promise<Reply<T>>,
  getNewest: (userId: number) => Promise<T[]>,
  isIt: (record: T) => boolean
) {
  try {
    return (await creation).data;
  } catch (error) {
    const { id: userId } = ownProfile();
    if (!isUnanswered(error) || userId === undefined) throw error;
    const newest = await getNewest(userId).catch(() => undefined);
    const made = newest?.find(isIt);
    if (!made) throw error;
    return made;
  }
}
