/**
 * Shows the app's widgets one by one. `EXPO_PUBLIC_CATALOGUE=1 npm start` opens it instead of the
 * app.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { useAppFonts } from '@/components/controls/useAppFonts';
import { ToastHost } from '@/components/overlay/ToastHost';
import { queryClient } from '@/hooks/api/cache/queryClient';
import { apiInterceptor } from '@/models/http';
import { AboveScreens } from '@/platform/AboveScreens';
import { KeyboardProvider } from '@/platform/keyboard';
import { hideSplashScreen } from '@/platform/splashScreen';
import { navigationRef } from '@/routing/navigate';
import { store } from '@/store';
import { colors } from '@/theme';

import { Elsewhere } from './Elsewhere';
import { StoryList } from './StoryList';
import { StoryPage } from './StoryPage';
import type { StoryRoutes } from './storyRoutes';
import { useSampleUser } from './useSampleUser';

// Runs once when the module loads, before the first render, so that the requests of a story
// already pass through the interceptor.
apiInterceptor();

/**
 * The route types make the compiler check the names and params of the screens below.
 */
const Stack = createNativeStackNavigator<StoryRoutes>();

/**
 * Flags in an address arrive as text, and the text "false" would count as true, so only "true"
 * switches one on. For "story/Name?isLong=true&isNarrow=false" the page gets true and false, and
 * isMissing stays undefined until the page gives it a default. The initial route puts the list
 * beneath a story that was opened by its address, so that there is a page to go back to.
 */
const toFlag = (text: string) => text === 'true';
const linking = {
  prefixes: [],
  config: {
    screens: {
      Stories: '',
      Story: {
        path: 'story/:name',
        parse: { isLong: toFlag, isMissing: toFlag, isNarrow: toFlag },
      },
      Elsewhere: 'elsewhere',
    },
    initialRouteName: 'Stories' as const,
  },
};

/** The catalogue has none of the app's screens: widgets that open one get a page with its name. */
const openElsewhere = ({ payload }: { payload?: object }) =>
  navigationRef.dispatch({
    type: 'NAVIGATE',
    payload: { name: 'Elsewhere', params: { wanted: JSON.stringify(payload) } },
  });

/**
 * Uses the same store, query client and navigation ref as the app, so that widgets work without
 * changes. When one navigates to a screen that isn't registered here, the container hands the
 * action to openElsewhere, which opens a page showing the action's payload. Toasts are outside the
 * navigator and so stay when the page changes.
 */
export function Catalogue() {
  const hasFonts = useAppFonts();
  const isSignedIn = useSampleUser();
  // The empty list makes this run once, after the first render, even if that shows nothing yet. It
  // must stay above the early return, because hooks have to run in the same order each time.
  useEffect(hideSplashScreen, []);
  // Stories wait for both, so no widget is first drawn with a fallback font or without a user.
  if (!hasFonts || !isSignedIn) return null;
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <KeyboardProvider>
          <Provider store={store}>
            <QueryClientProvider client={queryClient}>
              <NavigationContainer<ParamListBase>
                linking={linking}
                onUnhandledAction={openElsewhere}
                ref={navigationRef}>
                <Stack.Navigator
                  screenOptions={{
                    headerShown: false,
                    contentStyle: { backgroundColor: colors.white },
                  }}>
                  <Stack.Screen component={StoryList} name="Stories" />
                  <Stack.Screen component={StoryPage} name="Story" />
                  <Stack.Screen component={Elsewhere} name="Elsewhere" />
                </Stack.Navigator>
              </NavigationContainer>
              <AboveScreens>
                <ToastHost />
              </AboveScreens>
            </QueryClientProvider>
          </Provider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
