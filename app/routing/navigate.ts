/**
 * Navigation for all code, also outside of components. A route name is enough: only this file knows
 * in which navigator a screen is nested.
 */
import {
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
} from '@react-navigation/native';

import { mixpanel } from '@/services/analytics';

import type { Target } from './outsideTarget';
import {
  roomPages,
  roomRoute,
  tabOfScreen,
  tabs,
  type RoomPage,
  type RouteName,
  type RouteParams,
} from './routes';

export const navigationRef = createNavigationContainerRef<RouteParams>();

/** Parameters are optional if the screen can do without them. */
type Params<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/**
 * Navigates to a screen. If one of this name is open, it goes back to it and gives it the new
 * parameters. For another record use `push`: a comment written for the first one would appear below
 * the second.
 */
export function go<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  const tab = tabOfScreen[name];
  if (tab) return goInTab(tab, name, params);
  return isTab(name) ? goToTab(name) : goTo(name, params);
}

/**
 * Opens a new screen, even above one of the same name. Tabs and their screens exist once: for them
 * it is the same as `go`.
 */
export function push<Name extends RouteName>(name: Name, ...params: Params<Name>) {
  const open = getRootState();
  if (open?.name === name && subjectOf(open.params) === subjectOf(params[0])) return; // a second tap
  pushAnyway(name, ...params);
}

/** Like `push`, but also if the same page is open, to which a link may lead. */
export function pushAnyway<Name extends RouteName>(name: Name, ...params: Params<Name>) {
  if (tabOfScreen[name] || isTab(name)) return go(name, ...params);
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params[0]));
}

/**
 * Goes to a page of a room that the user is in. The room opens in its tab, unless it is already
 * open above the tabs.
 */
export function goToRoom(roomId: string, page: RoomPage = 'chat') {
  const screen = roomRoute(roomId, page);
  if (isInRoom(roomId)) goTo(screen);
  else goInTab(roomId, screen);
}

/** Returns false if there is no screen to go back to. */
export function goBack() {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/**
 * Opens the target of a link, notification or banner. The open pages stay open below it, because
 * the user may have typed something there. A group that the user is in opens as its room.
 */
export function openTarget({ name, params, way }: Target, open = push) {
  const root = navigationRef.getRootState();
  const isGroup = name === 'Group Chat' || name === 'Group Chat Detail';
  const hasRoom = isGroup && root?.routes[0]?.state?.routeNames?.includes(params.id);
  if (!hasRoom) (way === 'push' ? open : go)(name, params);
  else if (root?.index === 0 || isInRoom(params.id)) goToRoom(params.id);
  else push('Group Chat', { id: params.id });
}

/** Opens the target of a pressed notification, and counts it for analytics. */
export function navigate(target: Target) {
  if (!navigationRef.isReady()) return;
  openTarget(target);
  mixpanel.track('notification_open', { destination: target.name });
}

/** Closes a page above the tabs. Pages that cover it stay open. */
export function closePage(source = '') {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root?.routes.some(({ key }) => key === source)) return;
  navigationRef.dispatch({ ...StackActions.pop(), source, target: root.key });
}

/** Closes all pages above this one. */
export function uncoverPage(key: string) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const index = root?.routes.findIndex((route) => route.key === key) ?? -1;
  if (!root || index < 0 || index === root.index) return;
  navigationRef.dispatch({ ...StackActions.pop(root.index - index), target: root.key });
}

export function reset(state: NavigationState) {
  if (navigationRef.isReady()) navigationRef.reset(state);
}

/** Resets all tabs and shows the home tab. Pages above them stay open. */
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

/**
 * Identifies what a page shows. The names of the parameters don't count, because a challenge's id
 * has several; nor does `data`, the record itself.
 */
const subjectOf = (params: object = {}) =>
  JSON.stringify(Object.values({ ...params, data: undefined }));

const isInRoom = (roomId: string) =>
  roomPages.some((page) => getRootState()?.name === roomRoute(roomId, page));

const isTab = (name: string) => tabs.some((tab) => tab === name);

/**
 * The state of the tabs if nothing covers them. Actions are then sent to them directly: sent
 * through "Main", they would render all navigators twice.
 */
function tabsInFront() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return root?.index === 0 ? root.routes[0]?.state : undefined;
}

function goToTab(name: string) {
  if (tabsInFront()) goTo(name);
  else goTo('Main', { screen: name });
}

function goInTab(tab: string, screen: string, params?: object) {
  const open = tabsInFront()?.routes.find(({ name }) => name === tab)?.state?.key;
  if (open) goTo(screen, params, { target: open });
  else goTo('Main', { screen: tab, params: { screen, params, ...reuse } });
}

function goTo(name: string, params?: object, where?: { target: string }) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params, pop: true }, ...where });
}
