import { useEffect, useState } from 'react';

import { login } from '@/api/auth';
import { fetchOwnProfile } from '@/hooks/api/ownProfile';
import { setApiRequestToken } from '@/models/http';
import { store } from '@/store';
import { isAuthed } from '@/store/authentication';

/**
 * Signs in as a sample user, because some widgets need the API. Returns true afterwards, also if it
 * failed.
 */
export function useSampleUser() {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    login('ana@example.com', 'secret123')
      .then(({ data }) => {
        setApiRequestToken(data.token);
        return fetchOwnProfile();
      })
      .then((data) => store.dispatch(isAuthed({ data })))
      .catch(() => {}) // no local back end: what needs one shows its failures
      .finally(() => setSettled(true));
  }, []);
  return isSettled;
}
