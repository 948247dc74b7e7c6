import { useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { colors } from '@/theme';

import { openIntent } from './openIntent';

export interface WebPageHandle {
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
}

interface PageHistory {
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebPageProps {
  url: string; // a new one starts a new history
  ref?: Ref<WebPageHandle>;
  /** Shown if the page can't be loaded. */
  failure: ReactElement;
  onHistoryChange?: (history: PageHistory) => void;
  /** Called when the page has opened another app. */
  onLeave?: () => void;
}

// Shops change the page without loading a new one, which the web view doesn't report: this script
// does. The content of its message doesn't matter.
const tellHistory = `(() => {
  const tell = () => window.ReactNativeWebView.postMessage(window.location.href);
  for (const name of ['pushState', 'replaceState']) {
    const change = window.history[name];
    window.history[name] = function (...values) {
      const result = change.apply(this, values);
      tell();
      return result;
    };
  }
  window.addEventListener('popstate', tell);
})();
true;`;

/** A web page inside the app. */
export function WebPage({ url, ref, failure, onHistoryChange, onLeave }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  const tellChange = ({ canGoBack, canGoForward }: PageHistory) =>
    onHistoryChange?.({ canGoBack, canGoForward });
  return (
    <WebView
      injectedJavaScript={tellHistory}
      key={url}
      mediaCapturePermissionGrantType="deny" // on an iPhone; Android's side is in patches/
      onMessage={({ nativeEvent }) => tellChange(nativeEvent)}
      onNavigationStateChange={tellChange}
      onShouldStartLoadWithRequest={({ url: address }) => {
        if (!address.startsWith('intent:')) return true;
        openIntent(address).then(onLeave, () => {}); // without a matching app the page stays
        return false;
      }}
      originWhitelist={['http://*', 'https://*', 'intent:*']}
      ref={view}
      renderError={() => failure}
      renderLoading={() => (
        <ActivityIndicator color={colors.red_1} size="large" style={styles.loading} />
      )}
      setSupportMultipleWindows={false} // links to a new window open in this one
      source={{ uri: url }}
      startInLoadingState
    />
  );
}

const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
});
