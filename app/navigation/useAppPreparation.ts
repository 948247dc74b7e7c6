import { useEffect, useState } from 'react';

import { hasSeenLandingPage, localStorageKeys } from '@/config/storageKeys';
import { codePushVersion } from '@/config/version';
import { cachedProfile } from '@/hooks/api/ownProfile';
import { restoreSignIn } from '@/hooks/api/signIn';
import { changeLanguage } from '@/i18n';
import { holdRequests, setContentLanguage } from '@/models/http';
import { mixpanel } from '@/services/analytics';
import { getGeoapifyCountry, getGeoJSCountry, getLanguage } from '@/services/country';
import { submitSentry } from '@/services/crashReports';
import { deleteTokenOfDeletedApp } from '@/services/loginToken';
import { firstScreenRendered } from '@/utils/firstScreenRendered';
import { getAsyncStorage, getLocalStorage, setLocalStorage } from '@/utils/storage';

const PATIENCE = 5000; // ms
const LONGEST_HOLD = 1000; // ms

const unprepared = { isAppReady: false, showLandingPage: false };
let preparation = unprepared;
let preparing: Promise<void>;

async function begin() {
  const showLandingPage = await prepare();
  preparation = { isAppReady: true, showLandingPage };
}

/** Loads what the first screen needs. Begins before the first render. */
export function startPreparation() {
  preparation = unprepared;
  preparing = begin();
}

/** `isLate` tells that the preparation takes long; with `retry` another one runs beside it. */
export function useAppPreparation() {
  const [current, setCurrent] = useState(preparation);
  const [isLate, setLate] = useState(false);
  const follow = () => void preparing.then(() => setCurrent(preparation));
  useEffect(() => {
    follow();
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const retry = () => {
    preparing = Promise.race([preparing, begin()]);
    follow();
  };
  return { ...current, isLate, retry };
}

/** The language of the content, and who is signed in. */
async function prepare() {
  // Before anything is stored.
  await deleteTokenOfDeletedApp().catch((error: unknown) =>
    submitSentry('@useAppPreparation.@deleteTokenOfDeletedApp', error)
  );
  await initLanguage().catch((error: unknown) =>
    submitSentry('@useAppPreparation.@initLanguage', error)
  );
  // The first screen shows persisted data then, so requests can wait until it has rendered.
  if (cachedProfile()) {
    holdRequests(
      Promise.race([firstScreenRendered, new Promise((end) => setTimeout(end, LONGEST_HOLD))])
    );
  }
  const landing = getAsyncStorage(hasSeenLandingPage).catch(() => 'unknown');
  await restoreSignIn().catch((error: unknown) => submitSentry('@useAppPreparation.@init', error));
  return (await landing) === null;
}

/** The stored country decides. Only the first start waits to learn it. */
async function initLanguage() {
  const stored = getLocalStorage(localStorageKeys.country);
  if (stored) {
    setContentLanguage(getLanguage(stored));
    void firstScreenRendered.then(lookUpCountry);
    return;
  }
  const country = await lookUpCountry();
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
