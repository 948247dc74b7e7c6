/*
 * Mounts the pop-ups side by side and lets the chain hook name the one to show, so at most one of
 * the queue is visible. Closing one calls `close` with its name, which answers the promise the
 * chain waits on and lets the next step run. The tour's pop-ups stay outside that queue: they
 * follow the step in the store.
 */
import { useSyncExternalStore } from 'react';

import { navigationRef } from '@/routing/navigate';
import { useAppSelector } from '@/store';

import { CountryChangePopup } from './CountryChangePopup';
import { InfoBox } from './InfoBox';
import { MarketingPopup } from './MarketingPopup';
import { NotificationPopup } from './NotificationPopup';
import { ProfileDataModal } from './ProfileDataModal';
import { UpdateAppModal } from './UpdateAppModal';
import { useStartupChain } from './useStartupChain';
import { WelldoneModal } from './WelldoneModal';

/**
 * Stands outside the component so that its identity stays the same. A new function on each render
 * would make React subscribe again each time.
 */
const followScreens = (tell: () => void) => navigationRef.addListener('state', tell);
/**
 * Without a root state the index is undefined, which isn't 0 either, so this is true and the
 * profile pop-up holds back until the tabs are there.
 */
const isAboveTabs = () => navigationRef.getRootState()?.index !== 0;

/** The pop-ups that belong to no screen: those after a start, and the mini tour's first and last. */
export function StartupModal() {
  const { shown, close, campaign, offer } = useStartupChain();
  const {
    id = 0,
    name,
    avatar,
  } = useAppSelector(({ authentication }) => authentication.profileData);
  // Is false while the tour is off, so neither 1 nor 5 can match then.
  const tourStep = useAppSelector(({ indicators }) => indicators.showMiniTour && indicators.step);
  const isBusy = useSyncExternalStore(followScreens, isAboveTabs); // at a form, maybe
  return (
    <>
      <ProfileDataModal
        isVisible={shown === 'profile' && !isBusy}
        onClose={() => close('profile')}
        profileAvatar={avatar}
        profileId={id}
        profileName={name}
      />
      <CountryChangePopup
        isVisible={shown === 'region'}
        onCancel={() => close('region')}
        onConfirm={() => close('region', true)}
      />
      <MarketingPopup
        data={campaign}
        isVisible={shown === 'marketing'}
        onClose={() => close('marketing')}
      />
      <UpdateAppModal data={offer} isVisible={shown === 'update'} />
      <NotificationPopup
        isVisible={shown === 'notification'}
        onClose={() => close('notification')}
      />
      {tourStep === 1 && <InfoBox />}
      <WelldoneModal isVisible={tourStep === 5} />
    </>
  );
}
