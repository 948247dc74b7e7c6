/**
 * How code moves the user to a screen, from a screen or from anywhere else. A bare route name is
 * enough: where its screen is nested is known here and nowhere else.
 */
import {
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
} from '@react-navigation/native';

import { mixpanel } from '@/services/analytics';

import {
  roomRoute,
  tabOfScreen,
  tabs,
  type RoomPage,
  type RouteName,
  type RouteParams,
} from './routes';

export const navigationRef = createNavigationContainerRef<RouteParams>();

/** A screen's parameters may be left out exactly when it can do without them. */
type Params<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** Goes to a screen: back to the one that is open, or a new one where none is. */
export function go<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  const tab = tabOfScreen[name];
  if (tab) return goTo('Main', { screen: tab, params: { screen: name, params, ...reuse } });
  return isTab(name) ? goToTab(name) : goTo(name, params);
}

/** Opens a new screen, even over one of the same name. Tabs and what is in them are gone to. */
export function push<Name extends RouteName>(name: Name, ...params: Params<Name>) {
  const open = getRootState();
  const isSame = JSON.stringify(open?.params) === JSON.stringify(params[0]);
  if (open?.name === name && isSame) return; // by a second tap, before the screen showed
  pushAnyway(name, ...params);
}

/** For links, which may lead to the very thing that is open. */
export function pushAnyway<Name extends RouteName>(name: Name, ...params: Params<Name>) {
  if (tabOfScreen[name] || isTab(name)) return go(name, ...params);
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params[0]));
}

/** Goes to a page of a joined room, by itself its chat. */
export const goToRoom = (roomId: string, page: RoomPage = 'chat') =>
  goTo('Main', { screen: roomId, params: { screen: roomRoute(roomId, page), ...reuse } });

/** Tells whether there was a screen to go back to. */
export function goBack() {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/** `go` for a user who comes from a notification; analytics counts these. */
export function navigate<Name extends RouteName>(name: Name, ...params: Params<Name>) {
  if (!navigationRef.isReady()) return;
  go(name, ...params);
  mixpanel.track('notification_open', { destination: name });
}

export function reset(state: NavigationState) {
  if (navigationRef.isReady()) navigationRef.reset(state);
}

/** Starts all tabs anew, the home tab in front. What lies above them stays. */
export function resetTabs() {
  const target = navigationRef.isReady() && navigationRef.getRootState()?.routes[0]?.state?.key;
  if (!target) return;
  navigationRef.dispatch({ type: 'RESET', payload: { routes: [{ name: 'home' }] }, target });
}

/** The focused route, once there is one. */
export const getRootState = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

// `pop` goes back to an open screen, `initial: false` keeps the tab's first screen below.
const reuse = { pop: true, initial: false };

const isTab = (name: string) => tabs.some((tab) => tab === name);
const goToTab = (name: string) => goTo('Main', { screen: name });

function goTo(name: string, params?: object) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params, pop: true } });
}
