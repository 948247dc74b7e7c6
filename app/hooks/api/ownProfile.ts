/**
 * The signed-in user's own record. It lives in the store: screens read and change it there.
 * Whatever has to follow every change (the persisted copy, crash reports …) subscribes here.
 */
import {
  getAuthedUserProfile,
  setUserProfile,
  updateLastLogin,
  updateUserLanguage,
} from '@/api/users';
import { plainRecord } from '@/models/model';
import type { NameReply, OwnUser } from '@/models/records';
import type { OwnUserFields } from '@/models/resources';
import { identifyUser } from '@/services/analytics';
import { beginSession, onSignIn } from '@/services/session';
import { store } from '@/store';
import { isAuthed, updateProfileData } from '@/store/authentication';

import { changePerson } from './cache/patchCache';
import { queryClient } from './cache/queryClient';
import { queryKeys } from './cache/queryKeys';
import { replaceEqualDeep } from './cache/replaceEqualDeep';

export const ownProfile = () => store.getState().authentication.profileData;

let last = ownProfile();
store.subscribe(() => {
  const profile = ownProfile();
  if (profile === last) return;
  const isNew = profile.id !== last.id;
  const isRenamed = !isNew && (profile.name !== last.name || profile.avatar !== last.avatar);
  last = profile;
  if (!store.getState().authentication.isAuthed) return;
  const user = profile as OwnUser;
  queryClient.setQueryData([queryKeys.profileData], user);
  identifyUser(user);
  if (isRenamed) changePerson(user);
  if (isNew) beginSession(user);
});

/** The persisted copy, for a start before the network answers. */
export const cachedProfile = () => queryClient.getQueryData<OwnUser>([queryKeys.profileData]);

/** Throws if the reply holds no user, whatever its status: it may be cut off, or an error page. */
export async function fetchOwnProfile() {
  const { data } = await getAuthedUserProfile();
  if (typeof (data as Partial<OwnUser> | null)?.id !== 'number') {
    throw new Error('The reply holds no user');
  }
  return data;
}

/** Refetches the profile. */
export async function refreshOwnProfile(): Promise<void> {
  const before = ownProfile();
  const profile = await fetchOwnProfile();
  const present = ownProfile();
  if (profile.id !== present.id) return; // the user has signed out meanwhile
  // The user has changed the profile since this reply was made.
  if (present !== before) return refreshOwnProfile();
  // Mostly nothing has changed, and nothing has to render again.
  const isSame = replaceEqualDeep(present, plainRecord(profile)) === present;
  if (!isSame) store.dispatch(isAuthed({ data: profile }));
}

/** The server refuses a user name with status 200. */
export class NameRefusal extends Error {
  constructor(readonly reason: NameReply['message']) {
    super(reason);
  }
}

/** Saves some fields. The saved values show everywhere at once. */
export async function saveOwnProfile(fields: OwnUserFields): Promise<void> {
  const { id } = ownProfile();
  if (id === undefined) throw new Error('Nobody is signed in');
  const { data } = await setUserProfile(id, fields);
  if (!data) return refreshOwnProfile(); // saved, but the reply was cut off
  if (!('id' in data)) throw new NameRefusal(data.message);
  if (data.id !== id) throw new Error('The reply holds another user');
  store.dispatch(updateProfileData(data));
}

const BEFORE_LANGUAGE = 500; // ms

onSignIn('lastLogin', () => updateLastLogin().catch(() => {}));
onSignIn('language', () => {
  setTimeout(() => void updateUserLanguage().catch(() => {}), BEFORE_LANGUAGE);
});
