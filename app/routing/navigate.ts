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

/** A screen's parameters may be left out exactly when it can do without them. */
type Params<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/**
 * Goes to a screen: back to the one that is open, or a new one where none is. What is written on a
 * record's page is for that record, so another one's is opened with `push`.
 */
export function go<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  const tab = tabOfScreen[name];
  if (tab) return goInTab(tab, name, params);
  return isTab(name) ? goToTab(name) : goTo(name, params);
}

/** Opens a new screen, even over one of the same name. Tabs and what is in them are gone to. */
export function push<Name extends RouteName>(name: Name, ...params: Params<Name>) {
  const open = getRootState();
  if (open?.name === name && subjectOf(open.params) === subjectOf(params[0])) return; // a second tap
  pushAnyway(name, ...params);
}

/** For links, which may lead to the very thing that is open. */
export function pushAnyway<Name extends RouteName>(name: Name, ...params: Params<Name>) {
  if (tabOfScreen[name] || isTab(name)) return go(name, ...params);
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params[0]));
}

/** Goes to a page of a joined room, by itself its chat: in its tab, or where the room is in front. */
export function goToRoom(roomId: string, page: RoomPage = 'chat') {
  const screen = roomRoute(roomId, page);
  if (isInRoom(roomId)) goTo(screen);
  else goInTab(roomId, screen);
}

/** Tells whether there was a screen to go back to. */
export function goBack() {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/**
 * Opens what a link, a notification or a banner leads to, beside all that is open: the user may have
 * written something there. A group that the user is in opens as its room.
 */
export function openTarget({ name, params, way }: Target, open = push) {
  const root = navigationRef.getRootState();
  const isGroup = name === 'Group Chat' || name === 'Group Chat Detail';
  const hasRoom = isGroup && root?.routes[0]?.state?.routeNames?.includes(params.id);
  if (!hasRoom) (way === 'push' ? open : go)(name, params);
  else if (root?.index === 0 || isInRoom(params.id)) goToRoom(params.id);
  else push('Group Chat', { id: params.id });
}

/** For a user who comes from a notification; analytics counts these. */
export function navigate(target: Target) {
  if (!navigationRef.isReady()) return;
  openTarget(target);
  mixpanel.track('notification_open', { destination: target.name });
}

/** Closes a page above the tabs, also while others cover it: those stay. */
export function closePage(source = '') {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root?.routes.some(({ key }) => key === source)) return;
  navigationRef.dispatch({ ...StackActions.pop(), source, target: root.key });
}

/** Closes all pages above this one. */
export function uncoverPage(key: string) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const place = root?.routes.findIndex((route) => route.key === key) ?? -1;
  if (!root || place < 0 || place === root.index) return;
  navigationRef.dispatch({ ...StackActions.pop(root.index - place), target: root.key });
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

/** What a page was opened for: a challenge's id has several names, and its record may come with it. */
const subjectOf = (params: object = {}) =>
  JSON.stringify(Object.values({ ...params, data: undefined }));

const isInRoom = (roomId: string) =>
  roomPages.some((page) => getRootState()?.name === roomRoute(roomId, page));

const isTab = (name: string) => tabs.some((tab) => tab === name);

/**
 * The state of the tabs while nothing lies above them. They are told directly then: by way of
 * "Main" all navigators would render twice.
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
