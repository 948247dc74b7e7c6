/*
 * Gives hooks and components under test the app's own store and query client, so state and cached
 * replies carry over between the tests of a file unless they are cleared.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { queryClient } from '@/hooks/api/cache/queryClient';
import { store } from '@/store';

/**
 * Without initial metrics `SafeAreaProvider` renders no children until the native side has
 * measured.
 */
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

/** The providers that all screens have: `renderHook(useThis, { wrapper })`. */
export const wrapper = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={phone}>
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </Provider>
  </SafeAreaProvider>
);
