/*
 * Shows the web page at the route's url beneath a native header with the route's title, and offers
 * a retry in place of a page that failed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { HeaderComponent } from '@/components/header/HeaderComponent';
import { UnloadedState } from '@/components/states/UnloadedState';
import { WebPage } from '@/platform/WebPage';
import type { ScreenProps } from '@/routing/routes';
import { colors } from '@/theme';

/** A page of the website inside the app. */
export function SettingsWebviewContainer({ route }: ScreenProps<'Settings Webview'>) {
  const { title, url } = route.params;
  // Serves as the key of WebPage: a retry raises it from 1 to 2, so React drops the old WebPage
  // and mounts a new one, which starts over with the same url.
  const [attempt, setAttempt] = useState(1);
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <HeaderComponent isBack title={title} />
      <View style={styles.page}>
        <WebPage
          failure={<UnloadedState onRetry={() => setAttempt(attempt + 1)} />}
          key={attempt}
          url={url}
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
