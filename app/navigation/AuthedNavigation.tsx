/*
 * Shows a signed-in user the ban screen or the app's screens, and starts the work around them in
 * stages. Hooks and the push listener start at mount, the live connections once the first screen
 * has rendered, and preloading, draft tidying and the startup popups after a fixed delay. Parts
 * that load late are kept in state as elements, so they render nothing until their code is there.
 */
import { useEffect, useState, type ReactNode } from 'react';

import { IMAGES } from '@/config/images';
import { onMessageReceived } from '@/hooks/notifications/onMessageReceived';
import { useAppStateChange } from '@/hooks/notifications/useAppStateChange';
import { useClock } from '@/hooks/useNow';
import { fetchPicture } from '@/platform/fetchPicture';
import { onPushArrival } from '@/platform/pushMessages';
import { tabOfScreen, tabs } from '@/routing/routes';
import { tidyDrafts } from '@/services/drafts';
import { useAppSelector } from '@/store';
import { firstScreenRendered } from '@/utils/firstScreenRendered';
import { lazyWithPreload } from '@/utils/lazyWithPreload';
import { loadCode } from '@/utils/loadCode';

import { MainTabs } from './MainTabs';
import { RoomTab } from './RoomTab';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';
import { preloadScreens, screenNames } from './screens';
import { ScreenStack, Stack } from './ScreenStack';
import { usePushRouting } from './usePushRouting';

const BannedScreen = lazyWithPreload(
  async () => (await import('@/screens/auth/BannedScreen')).BannedScreen
);

const BANNED = 2;
const QUIET = 2000; // ms after which the first screen has loaded its data

/**
 * Leaves out the tabs and the screens that belong to one, which are registered inside MainTabs.
 */
const aboveTabs = screenNames.filter(
  (name) => !(name in tabOfScreen) && !tabs.some((tab) => tab === name)
);

/** What a signed-in user sees: the tabs, and every other screen above them. */
export function AuthedNavigation() {
  const { id, email, mobile, ban_status } = useAppSelector(
    ({ authentication }) => authentication.profileData
  );

  useClock();
  useAppStateChange();
  usePushRouting();

  const [connections, setConnections] = useState<ReactNode>();
  useEffect(() => {
    void firstScreenRendered
      .then(() => loadCode(() => import('./LiveConnections')))
      .then(({ LiveConnections }) => setConnections(<LiveConnections />));
  }, []);

  const [popups, setPopups] = useState<ReactNode>();
  useEffect(() => {
    const timer = setTimeout(() => {
      preloadScreens();
      tidyDrafts();
      fetchPicture(IMAGES.EMPTY); // it is needed most without a connection
      void loadCode(() => import('./startup/StartupModal')).then(({ StartupModal }) =>
        setPopups(<StartupModal />)
      );
    }, QUIET);
    // A user who signs out within the 2000 ms leaves before any of this starts.
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    // Without an id there is nobody to handle a push for. When the id changes, the returned
    // cleanup runs before the new listener is set, so no handler keeps the old id.
    if (id === undefined) return undefined;
    return onPushArrival((push) => void onMessageReceived(push, id).catch(() => {}));
  }, [id]);

  // Stands below the hooks because React needs the same hooks on each render. With || an empty
  // email falls through too: '' and mobile 4512 give "+4512".
  if (ban_status === BANNED) return <BannedScreen contact={email || `+${mobile}`} />;
  return (
    <>
      {connections}
      <ScreenStack names={aboveTabs}>
        <Stack.Screen component={MainTabs} name="Main" />
        <Stack.Screen component={RoomTab} name="Group Chat" />
      </ScreenStack>
      <ScreenErrorBoundary>{popups}</ScreenErrorBoundary>
    </>
  );
}
