import { QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { queryClient } from '@/hooks/api/queryClient';
import { store } from '@/store';

/** What every screen has around it: `renderHook(useThis, { wrapper })`. */
export const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);
