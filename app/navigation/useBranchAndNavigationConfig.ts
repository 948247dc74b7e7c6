import {
  getFocusedRouteNameFromRoute,
  useNavigation,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { formatISO } from 'date-fns/formatISO';
import { useEffect } from 'react';

import { logScreenView } from '@/platform/productAnalytics';
import { onAppOpening } from '@/platform/shareLinks';
import { checkFirstOpen, navigateDeeplink } from '@/routing/deeplinks';
import { logAnalytics } from '@/services/analytics';

/** The first page of each tab. Until the tab has rendered, its state doesn't tell. */
const firstPages: Readonly<Record<string, string>> = {
  home: 'Home Threads',
  experiences: 'Experiences Challenges',
  cook: 'Cook Recipes',
  shop: 'Shop Recipes',
};

function pageOf({ routes, index }: NavigationState) {
  const tab = routes[index];
  return tab && (getFocusedRouteNameFromRoute(tab) ?? firstPages[tab.name] ?? tab.name);
}

/**
 * Used by the home tab, which stays mounted while the user is signed in. Reports page views to
 * analytics, and follows links.
 */
export function useBranchAndNavigationConfig() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(() => {
    let last: string | undefined;
    const onPage = () => {
      const page = pageOf(navigation.getState());
      if (!page || page === last) return;
      const time = formatISO(new Date());
      logScreenView(page);
      logAnalytics('vm_screen_time', { type: 'visit', page, time });
      if (last) logAnalytics('vm_screen_time', { type: 'leave', page: last, time });
      last = page;
    };
    onPage();
    return navigation.addListener('state', onPage);
  }, [navigation]);

  useEffect(
    () =>
      onAppOpening((opening) => {
        void checkFirstOpen(opening);
        if (opening.isByLink) navigateDeeplink(opening.params);
      }),
    []
  );
}
