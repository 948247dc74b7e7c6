/*
 * Runs the steps after a start as one async sequence in which each pop-up is a promise that
 * `close` resolves. The hook returns what the pop-ups need for rendering, while campaign and offer
 * are stored just before their pop-up is queued. Two more triggers join in: a return to the
 * foreground repeats the region check, and a bus event asks about notifications. They all share
 * one queue, so their pop-ups can't overlap.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { localStorageKeys } from '@/config/storageKeys';
import { fetchNecessaryUpdate, noOffer } from '@/hooks/api/updateOffer';
import { useForegroundEffect } from '@/hooks/useForegroundEffect';
import { setContentLanguage } from '@/models/http';
import { checkNotificationPermission } from '@/platform/notificationPermission';
import { resetTabs } from '@/routing/navigate';
import { getGeoJSCountry, getLanguage } from '@/services/country';
import { submitSentry } from '@/services/crashReports';
import { NOTIF_PERMISSION_POPUP_EVENTS, useBusEvent } from '@/services/eventBus';
import { refreshConfig } from '@/services/remoteConfig';
import { store } from '@/store';
import { toggleExperiencesTooltip } from '@/store/indicators';
import { isBetweenDate } from '@/utils/dates';
import { getLocalStorage, setLocalStorage } from '@/utils/storage';

import { isProperName } from './isProperName';
import { fetchMarketingPopup, type MarketingEntry } from './marketingEntry';
import { usePopups } from './usePopups';

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * The pop-ups after a start, in this order: profile, region, campaign, update and the hint at the
 * Experiences. Each waits for the previous one. The region is checked again when the app returns to
 * the foreground.
 */
export function useStartupChain() {
  const { shown, show, close } = usePopups();
  const [campaign, setCampaign] = useState<MarketingEntry>({});
  const [offer, setOffer] = useState(noOffer);
  // A later check may find another country while the question is still open. Only the first `show`
  // gets the answer, and it reads this ref, so the latest country is stored and not the one first
  // asked about.
  const detectedCountry = useRef('');
  const isOver = useRef(false); // the user may sign out while a step waits

  /** Compares where the device is with the stored country, and asks the user where they differ. */
  const checkRegion = async () => {
    // The result steers the callers: 'unknown' stops the start chain, 'settled' lets only the
    // start go on, and 'answered' lets a foreground check go on too.
    const country = await getGeoJSCountry();
    if (!country) return 'unknown';
    detectedCountry.current = country;
    if (country === getLocalStorage(localStorageKeys.country)) {
      setContentLanguage(getLanguage(country));
      return 'settled';
    }
    if (getLocalStorage(localStorageKeys.countryChangedDontShow, 'boolean')) return 'settled';
    // False means the user declined. The stored country and the content language then stay as they
    // are.
    if (await show('region')) {
      setContentLanguage(getLanguage(detectedCountry.current));
      setLocalStorage(localStorageKeys.country, detectedCountry.current);
      resetTabs();
      await wait(500);
    }
    return 'answered';
  };

  const showCampaign = async () => {
    const entry = fetchMarketingPopup();
    if (!isBetweenDate(entry.start_date ?? '', entry.end_date ?? '')) return;
    // Must come before `show`, so that the pop-up has its content when it appears.
    setCampaign(entry);
    await show('marketing');
  };

  const checkUpdates = async () => {
    // After an unmount neither the request nor the hint may follow, for example when the user
    // signed out while the campaign was open.
    if (isOver.current) return;
    try {
      const update = await fetchNecessaryUpdate();
      if (!update) return hintAtExperiences();
      setOffer(update);
      // The queue stays behind this pop-up, since nothing calls `close` for it. Pop-ups queued
      // later don't appear.
      await show('update'); // which has no end
    } catch (error) {
      submitSentry('StartupModal.@checkUpdates', error);
    }
  };

  const goOn = async () => {
    await showCampaign();
    await checkUpdates();
  };
  const start = useEffectEvent(async () => {
    // Isn't awaited, so a slow network doesn't delay the first pop-up. The campaign is read later,
    // with whatever values are there by then.
    void refreshConfig(); // for the campaign
    if (!isProfileDone()) await show('profile');
    if ((await checkRegion()) !== 'unknown') await goOn();
  });
  useEffect(() => {
    // eslint-disable-next-line react-hooks/set-state-in-effect -- once, and only for a new user
    void start();
    return () => {
      isOver.current = true;
    };
  }, []);
  useForegroundEffect(async () => {
    // Only an answer continues the chain. Otherwise every return to the app could show the
    // campaign again.
    if ((await checkRegion()) === 'answered') await goOn();
  });

  useBusEvent(NOTIF_PERMISSION_POPUP_EVENTS.SHOW_NOTIF_POPUP, async () => {
    const status = await checkNotificationPermission();
    // Any other status needs no pop-up, and then the update check is left out as well.
    if (status !== 'denied' && status !== 'blocked') return;
    await show('notification');
    await checkUpdates();
  });

  return { shown, close, campaign, offer };
}

function isProfileDone() {
  // Reads the store at the moment of the call, not through a hook. For id 7 the name "User7"
  // counts as not given, so the pop-up is due unless it was seen before.
  const { id = 0, name = '', avatar } = store.getState().authentication.profileData;
  const isComplete = isProperName(name, id) && Boolean(avatar);
  return isComplete || getLocalStorage(localStorageKeys.hasSeenProfileModal, 'boolean') === true;
}

async function hintAtExperiences() {
  if (getLocalStorage(localStorageKeys.hasSeenExperiencesTooltip, 'boolean')) return;
  await wait(1000);
  // Read after the wait, because the user may have signed out in that second. The action toggles,
  // so dispatching it while the tooltip is on would hide it.
  const { authentication, indicators } = store.getState();
  if (authentication.isAuthed && !indicators.showExperiencesTooltip) {
    store.dispatch(toggleExperiencesTooltip());
  }
}
