import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { QueryClientProvider } from '@tanstack/react-query';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { environment } from '@/config/addresses';
import { queryClient } from '@/hooks/api/cache/queryClient';
import { apiInterceptor, http } from '@/models/http';
import { AppContainer } from '@/navigation/AppContainer';
import { startPreparation } from '@/navigation/useAppPreparation';
import { startCrashReporter, withCrashReports } from '@/platform/crashReporter';
import { GestureRoot } from '@/platform/GestureRoot';
import { KeyboardProvider } from '@/platform/keyboard';
import { startProductAnalytics } from '@/platform/productAnalytics';
import '@/platform/pushMessages'; // the system may start the app only for a push
import '@/platform/shareLinks'; // the link that opened the app is reported early
import { keepSplashScreen } from '@/platform/splashScreen';
import { followUpdates } from '@/platform/updates';
import { fetchConfig } from '@/services/remoteConfig';
import { store } from '@/store';
import { noticeTimeZone } from '@/utils/dates';

// Once, before the first render and the first request.
keepSplashScreen();
http.defaults.headers.common['channel'] = 'app';
startCrashReporter();
apiInterceptor();
void fetchConfig();
startProductAnalytics(environment);
followUpdates();

/** The root component: the providers that every screen needs. */
const App = withCrashReports(() => (
  <GestureRoot>
    <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
      <KeyboardProvider>
        <QueryClientProvider client={queryClient}>
          <Provider store={store}>
            <AppContainer />
          </Provider>
        </QueryClientProvider>
      </KeyboardProvider>
    </SafeAreaProvider>
  </GestureRoot>
));

/** Not called if the system has started the app only for a push. */
export function openApp() {
  noticeTimeZone(); // the push may have come in another one
  startPreparation();
  return App;
}
