import { store } from '@/store';

import { go, push } from './navigate';

/** Shows a person's page; the own one is a tab. */
export function openProfile(userId: number) {
  if (userId === store.getState().authentication.profileData.id) go('Profile');
  else push('PublicProfile', { userId });
}
