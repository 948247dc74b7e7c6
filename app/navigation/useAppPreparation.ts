import { useEffect, useState } from 'react';

import { hasSeenLandingPage, localStorageKeys } from '@/config/storageKeys';
import { codePushVersion } from '@/config/version';
import { restoreSignIn } from '@/hooks/api/signIn';
import { changeLanguage } from '@/i18n';
import { setContentLanguage } from '@/models/http';
import { mixpanel } from '@/services/analytics';
import { getGeoapifyCountry, getGeoJSCountry, getLanguage } from '@/services/country';
import { submitSentry } from '@/services/crashReports';
import { getAsyncStorage, getLocalStorage, setLocalStorage } from '@/utils/storage';

const PATIENCE = 5000; // ms

/**
 * What has to be known before the first screen: the language of the content, and who is signed in.
 * `isLate` tells that this takes long; `retry` begins anew.
 */
export function useAppPreparation() {
  const [attempt, setAttempt] = useState(1);
  const [isLate, setLate] = useState(false);
  const [preparation, setPreparation] = useState({ isAppReady: false, showLandingPage: false });
  useEffect(() => {
    let isLast = true;
    void prepare().then((showLandingPage) => {
      if (isLast) setPreparation({ isAppReady: true, showLandingPage });
    });
    return () => {
      isLast = false;
    };
  }, [attempt]);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return { ...preparation, isLate, retry: () => setAttempt(attempt + 1) };
}

async function prepare() {
  await initLanguage().catch((error: unknown) =>
    submitSentry('@useAppPreparation.@initLanguage', error)
  );
  const landing = getAsyncStorage(hasSeenLandingPage).catch(() => 'unknown');
  await restoreSignIn().catch((error: unknown) => submitSentry('@useAppPreparation.@init', error));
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
