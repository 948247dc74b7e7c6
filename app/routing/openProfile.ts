import { getOwnId } from '@/store/ownId';

import { go, push } from './navigate';

/** Shows a person's page; the own one is a tab. */
export function openProfile(userId: number) {
  if (userId === getOwnId()) go('Profile');
  else push('PublicProfile', { userId });
}
