import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

import { ScreenFrame } from './ScreenFrame';
import { screenOf, type ScreenName } from './screens';

export const Stack = createNativeStackNavigator();

/** Translucent screens: the one below stays visible. */
const overlays: readonly ScreenName[] = ['create', 'Event'];

/** Swiping back is disabled here: it would skip the question whether to leave. */
const asking: readonly ScreenName[] = [
  'Livestream Host',
  'Recipe Submission',
  'Submission Form',
  'Question Submission',
  'Recommendation Submission',
];

export const plain: NativeStackNavigationOptions = { headerShown: false, animation: 'none' };
const overlay: NativeStackNavigationOptions = { presentation: 'transparentModal' };

/** `go` opens a second one of these beside the first: it must not replace a running livestream. */
const own = {
  getId: ({ params }: { params: object | undefined }) =>
    params && 'id' in params ? String(params.id) : undefined,
};

interface ScreenStackProps {
  names: readonly ScreenName[];
  children?: ReactNode; // a screen that comes before them
}

/** A stack of screens from the table; the first one named is the first one shown. */
export function ScreenStack({ names, children }: ScreenStackProps) {
  return (
    <Stack.Navigator
      screenLayout={({ children: screen, route }) => (
        <ScreenFrame isOverlay={overlays.some((name) => name === route.name)}>{screen}</ScreenFrame>
      )}
      screenOptions={plain}>
      {children}
      {names.map((name) => (
        <Stack.Screen
          {...(name === 'Livestream Host' && own)}
          component={screenOf(name)}
          key={name}
          name={name}
          options={{
            ...(overlays.includes(name) && overlay),
            gestureEnabled: !asking.includes(name),
          }}
        />
      ))}
    </Stack.Navigator>
  );
}
