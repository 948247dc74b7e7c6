import { useEffect, useState } from 'react';

import { getAuthedUserProfile } from '@/api/users';
import { hasSeenLandingPage, localStorageKeys } from '@/config/storageKeys';
import { codePushVersion } from '@/config/version';
import { cacheRestored, queryClient } from '@/hooks/api/queryClient';
import { queryKeys } from '@/hooks/api/queryKeys';
import { changeLanguage } from '@/i18n';
import { failedReply, setApiRequestToken, setContentLanguage } from '@/models/http';
import type { OwnUser } from '@/models/records';
import { mixpanel } from '@/services/analytics';
import { getGeoapifyCountry, getGeoJSCountry, getLanguage } from '@/services/country';
import { submitSentry } from '@/services/crashReports';
import { getLoginToken } from '@/services/loginToken';
import { endSignIn } from '@/services/signOut';
import { store } from '@/store';
import { isAuthed } from '@/store/authentication';
import { handleLogout } from '@/store/handleLogout';
import { getAsyncStorage, getLocalStorage, setLocalStorage } from '@/utils/storage';

/** What has to be known before the first screen: the language of the content, and who is signed in. */
export function useAppPreparation() {
  const [preparation, setPreparation] = useState({ isAppReady: false, showLandingPage: false });
  useEffect(() => {
    void prepare().then((showLandingPage) => setPreparation({ isAppReady: true, showLandingPage }));
  }, []);
  return preparation;
}

async function prepare() {
  await initLanguage().catch((error: unknown) =>
    submitSentry('@useAppPreparation.@initLanguage', error)
  );
  const landing = getAsyncStorage(hasSeenLandingPage).catch(() => 'unknown');
  await restoreSignIn().catch(report);
  return (await landing) === null;
}

/** The stored country decides. Only the first start waits to learn it. */
async function initLanguage() {
  const stored = getLocalStorage(localStorageKeys.country);
  if (stored) setContentLanguage(getLanguage(stored));

  const lookUp = lookUpCountry();
  if (stored) return;
  const country = await lookUp;
  const language = getLanguage(country);
  setContentLanguage(language);
  changeLanguage(language);
  setLocalStorage(localStorageKeys.country, country);
}

async function lookUpCountry() {
  const country = (await getGeoJSCountry()) || (await getGeoapifyCountry()) || 'SG';
  mixpanel.getPeople().set({ $country: country, $CodepushVersion: codePushVersion });
  return country;
}

/** A user who is known from the last run is signed in at once, with or without a connection. */
async function restoreSignIn() {
  await cacheRestored;
  const known = queryClient.getQueryData<OwnUser>([queryKeys.profileData]);
  const token = await getLoginToken();
  if (!token) {
    if (known) await endSignIn(); // the end of a sign-out that was cut short
    return;
  }
  setApiRequestToken(token);
  if (known) {
    store.dispatch(isAuthed({ data: known }));
    refreshProfile(known.id).catch((error: unknown) => {
      // The server no longer knows this sign-in: every call would fail.
      if (failedReply(error)?.status === 401) void store.dispatch(handleLogout());
      else report(error);
    });
  } else {
    await refreshProfile();
  }
}

async function refreshProfile(knownId?: number) {
  const { data } = await getAuthedUserProfile();
  const hasLeft =
    knownId !== undefined && knownId !== store.getState().authentication.profileData.id;
  if (hasLeft) return;
  queryClient.setQueryData([queryKeys.profileData], data);
  store.dispatch(isAuthed({ data }));
}

const report = (error: unknown) => submitSentry('@useAppPreparation.@init', error);
