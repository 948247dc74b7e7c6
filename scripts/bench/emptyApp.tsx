/** The app's launch is compared with this one, which has the same libraries and one word. */
import 'expo';

import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import axios from 'axios';
import { useFonts } from 'expo-font';
import { Image } from 'expo-image';
import i18next from 'i18next';
import Pusher from 'pusher-js';
import { AppRegistry, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Svg } from 'react-native-svg';
import { Provider } from 'react-redux';
import { io } from 'socket.io-client';

/**
 * These are made once, when the module is evaluated, so that their cost is part of the measured
 * launch.
 */
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const queryClient = new QueryClient();
const store = configureStore({ reducer: () => null });
void i18next.init({ resources: {} });
// Uses the libraries that nothing below needs. With `inlineRequires` a module is evaluated only at
// its first use, so without this line their start would be missing from the comparison.
Object.assign(globalThis, { alsoUsed: [axios, Image, Pusher, Svg, io] });

const Home = () => <Text role="heading">Empty</Text>;
/**
 * The tab bar is needed even for one screen: the launch counts as finished once an element with
 * the role "tab" is painted.
 */
const Main = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen component={Home} name="Home" />
  </Tabs.Navigator>
);

function EmptyApp() {
  // Nothing is shown until the icon font is there, so loading it is part of the time, too.
  const [hasFonts] = useFonts(MaterialIcons.font);
  return (
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <Provider store={store}>
          {hasFonts && (
            <NavigationContainer>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen component={Main} name="Main" />
              </Stack.Navigator>
            </NavigationContainer>
          )}
        </Provider>
      </QueryClientProvider>
    </SafeAreaProvider>
  );
}

AppRegistry.registerComponent('Empty', () => EmptyApp);
// Needs the name registered above and the page's `root` element, which exists by now because the
// script is deferred.
AppRegistry.runApplication('Empty', { rootTag: document.getElementById('root') });
