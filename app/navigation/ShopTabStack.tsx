/*
 * Shows the stack of shop pages and, over it, an explainer that needs a connection to appear and
 * is hidden for good through the hint's own `hide`.
 */
import { useEffect } from 'react';

import { EducationPopup } from '@/components/banners/EducationPopup';
import { HAS_SEEN_SHOP_POPUP } from '@/config/storageKeys';
import { useNetInfo } from '@/hooks/useNetInfo';
import { useOneTimeHint } from '@/hooks/useOneTimeHint';
import { tabScreens } from '@/routing/routes';
import { mixpanel } from '@/services/analytics';

import { ScreenStack } from './ScreenStack';

/** Recipes to shop for, those on the user's list, and their ingredients. */
export function ShopTabStack() {
  const { isConnected } = useNetInfo();
  const explainer = useOneTimeHint(HAS_SEEN_SHOP_POPUP);
  // The empty dependency list counts one visit per mount, however often the connection or the hint
  // renders this again.
  useEffect(() => {
    mixpanel.track('shop_tab');
  }, []);
  return (
    <>
      <ScreenStack names={tabScreens.shop} />
      {isConnected && <EducationPopup isVisible={explainer.isVisible} onClose={explainer.hide} />}
    </>
  );
}
