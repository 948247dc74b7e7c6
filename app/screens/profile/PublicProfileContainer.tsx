/*
 * Fetches the person named by the route's id and shows a loading page until there is one to hand
 * to PublicProfile. The id is also the key of Person, so a link to somebody else mounts it afresh
 * and no state of the last person is carried over.
 */
import { useEffect } from 'react';

import { LoadingPage } from '@/components/states/LoadingPage';
import { ownProfile } from '@/hooks/api/ownProfile';
import { usePerson } from '@/hooks/api/profiles';
import { useLeaveWhenMissing } from '@/hooks/useLeaveWhenMissing';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics } from '@/services/analytics';

import { PublicProfile } from './PublicProfile';

/** Somebody else's page. Links open another person's in its place. */
export const PublicProfileContainer = ({ route }: ScreenProps<'PublicProfile'>) => (
  <Person key={route.params.userId} userId={route.params.userId} />
);

function Person({ userId }: { userId: number }) {
  const { t } = useTranslation();
  useEffect(() => {
    logAnalytics('vm_profile_visit', { id: ownProfile().id ?? 0, user: userId });
  }, [userId]);
  const { data: person, isMissing } = usePerson(userId);
  // A null person gets the message that the user doesn't exist; undefined gets the one about a
  // failed fetch.
  useLeaveWhenMissing(
    isMissing,
    t(person === null ? 'toast:TOAST_USER_NOT_EXIST' : 'toast:TOAST_FAILED_USER_FETCH')
  );
  return person ? <PublicProfile person={person} /> : <LoadingPage />;
}
