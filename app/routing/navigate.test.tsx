/*
 * Runs the navigation functions against real navigators with empty pages, nested like the app's:
 * tabs inside "Main", and other pages above them. The tests open pages as a notification, a link
 * or the app would, then compare two things: the list of pages above the tabs, and the innermost
 * focused screen. All of it goes through the shared `navigationRef`, which is attached to a newly
 * rendered container before each test.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';

import { go, goBack, goToRoom, navigate, navigationRef, pushAnyway } from './navigate';
import { openGroup } from './openGroup';
import { outsideTarget } from './outsideTarget';
import { roomPages, roomRoute, tabScreens } from './routes';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Page = () => null;

/**
 * Serves both places of a room. Above the tabs the id comes from the parameters; as a tab there
 * are none, and the route's name "12" is the id.
 */
const Room = ({ route }: { route: { name: string; params?: { id?: string } | undefined } }) => (
  <Stack.Navigator>
    {roomPages.map((page) => (
      <Stack.Screen
        component={Page}
        key={page}
        name={roomRoute(route.params?.id ?? route.name, page)}
      />
    ))}
  </Stack.Navigator>
);
const Home = () => (
  <Stack.Navigator>
    {tabScreens.home.map((name) => (
      <Stack.Screen component={Page} key={name} name={name} />
    ))}
  </Stack.Navigator>
);
/**
 * Its calls show how often the tab navigator renders.
 */
const TabBar = jest.fn(() => null);
const Main = () => (
  <Tabs.Navigator tabBar={TabBar}>
    <Tabs.Screen component={Home} name="home" />
    <Tabs.Screen component={Room} name="12" />
  </Tabs.Navigator>
);

const others = ['Recipe Comments', 'Question', 'Challenge', 'PublicProfile', 'Livestream Audience'];

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen component={Main} name="Main" />
        <Stack.Screen component={Room} name="Group Chat" />
        {others.map((name) => (
          <Stack.Screen component={Page} key={name} name={name} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
});

const press = (goto: string, id: string) =>
  act(() => {
    // The id is given under two names, because the profile page reads `userId` and the others
    // `id`.
    const target = outsideTarget(goto, { id, userId: id });
    if (target) navigate(target);
  });
/** The pages above the tabs, from the first to the one in front. */
const above = () =>
  (navigationRef.getRootState()?.routes ?? [])
    .slice(1)
    .map(({ name, params }) => [name, ...Object.values(params ?? {})].join(' '));
const inFront = () => navigationRef.getCurrentRoute()?.name;

it.each([
  ['Recipe Comments', ['Recipe Comments 5', 'Recipe Comments 6']],
  ['Question', ['Question 5', 'Question 6']],
  ['PublicProfile', ['PublicProfile 6']],
  ['Livestream Audience', ['Livestream Audience 6']],
])('a notification for another record keeps what is written on "%s"', (name, pages) => {
  press(name, '5');
  press(name, '6');
  // The second tap on the same notification must not add a page. Pages opened with `go` exist once
  // and take the new id, so only 6 is left of them.
  press(name, '6');
  expect(above()).toEqual(pages);
});

it('a notification returns to an open record, and a link opens it again', () => {
  // The id is called `id` here and `challengeId` in the notification's target. They still count as
  // the same page, because only the values are compared.
  act(() => pushAnyway('Challenge', { id: 5 }));
  press('Challenge', '5');
  expect(above()).toEqual(['Challenge 5']);
  act(() => pushAnyway('Challenge', { id: 5 }));
  expect(above()).toEqual(['Challenge 5', 'Challenge 5']);
});

it('opens a room in its tab, or above the pages that hide it, and once', () => {
  press('Group Chat', '12');
  press('Group Chat', '12');
  expect([inFront(), ...above()]).toEqual(['12_chat']);

  press('Recipe Comments', '5');
  press('Group Chat', '12');
  // Leads to another page inside the room above the tabs. The next press returns to its chat
  // rather than adding a second "Group Chat".
  act(() => openGroup('12', 'details'));
  expect(inFront()).toBe('12_details');
  press('Group Chat', '12');
  expect([inFront(), ...above()]).toEqual(['12_chat', 'Recipe Comments 5', 'Group Chat 12']);
  act(() => void goBack());
  expect(inFront()).toBe('Recipe Comments');

  // The user is in this group, so its detail page opens as the room too, starting with the chat.
  press('Group Chat Detail', '12');
  expect([inFront(), ...above()]).toEqual(['12_chat', 'Recipe Comments 5', 'Group Chat 12']);
  act(() => void goBack());

  press('Group Chat', '13'); // a room without a tab yet
  expect([inFront(), ...above()]).toEqual(['13_chat', 'Recipe Comments 5', 'Group Chat 13']);
});

it('renders the navigators once for a page of the tabs', () => {
  // Both tabs are visited first, so that their stacks have a state and actions can be sent
  // straight to them. Through "Main" the tab bar would render twice.
  act(() => goToRoom('12'));
  act(() => go('Home Threads'));
  for (const open of [() => go('Feed Stories'), () => goToRoom('12')]) {
    TabBar.mockClear();
    act(open);
    expect(TabBar).toHaveBeenCalledTimes(1);
  }
  expect(inFront()).toBe('12_chat');
});
