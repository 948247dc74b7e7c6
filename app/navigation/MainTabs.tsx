/*
 * Builds the bottom tabs of the signed-in app and adds a hidden tab for each of the user's chat
 * rooms. The room ids drive three things: the screens that exist, the routes the tab bar leaves
 * out, and the start of push messaging, which gets the joined rooms. The home, experiences and
 * shop tabs draw their header here, outside their own stack, and tell it which inner page is in
 * focus.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';

import { useRoomIds } from '@/hooks/api/chat/rooms';
import { useInitialFCM } from '@/hooks/notifications/useInitialFCM';
import { HomeHeader } from '@/screens/home/HomeHeader';
import { ShowerAnimation } from '@/screens/home/ShowerAnimation';

import { ExperiencesTab } from './ExperiencesTab';
import { ExperiencesTabHeader } from './ExperiencesTabHeader';
import { HomeTab } from './HomeTab';
import { RoomTab } from './RoomTab';
import { ScreenFrame } from './ScreenFrame';
import { screenOf } from './screens';
import { ShopTabHeader } from './ShopTabHeader';
import { ShopTabStack } from './ShopTabStack';
import { BottomTab } from './tabBar/BottomTab';

const Tabs = createBottomTabNavigator();

/** The tabs, with one more for every chat room of the user, which the tab bar doesn't show. */
export function MainTabs() {
  // Before the ids are known, all falls back to an empty list, so the fixed tabs show at once,
  // while joined stays undefined, which useInitialFCM can tell from an empty list.
  const { all: roomIds = [], joined } = useRoomIds() ?? {};
  useInitialFCM(joined);

  return (
    <Tabs.Navigator
      layout={({ children, state }) => (
        <>
          {children}
          <ShowerAnimation isHome={state.routes[state.index]?.name === 'home'} />
        </>
      )}
      screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
      screenOptions={{ headerShown: false }}
      tabBar={({ state }) => <BottomTab hiddenRoutes={roomIds} state={state} />}>
      <Tabs.Screen
        component={HomeTab}
        name="home"
        options={({ route }) => ({
          headerShown: true,
          // The page is undefined until the nested stack has state of its own, so the header has
          // to cope without one.
          header: () => <HomeHeader page={getFocusedRouteNameFromRoute(route)} />,
        })}
      />
      {roomIds.map((id) => (
        <Tabs.Screen component={RoomTab} key={id} name={id} />
      ))}
      <Tabs.Screen
        component={ExperiencesTab}
        name="experiences"
        options={({ route }) => ({
          headerShown: true,
          // For the same reason this header has a default page, the one for challenges.
          header: () => <ExperiencesTabHeader page={getFocusedRouteNameFromRoute(route)} />,
        })}
      />
      <Tabs.Screen component={screenOf('cook')} name="cook" />
      <Tabs.Screen
        component={ShopTabStack}
        name="shop"
        options={({ route }) => ({
          headerShown: true,
          header: () => <ShopTabHeader page={getFocusedRouteNameFromRoute(route)} />,
        })}
      />
      <Tabs.Screen component={screenOf('Profile')} name="Profile" />
    </Tabs.Navigator>
  );
}
