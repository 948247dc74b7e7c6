/*
 * Shows a "Coming soon" page under the route's own name, with a back button only where the screen
 * lies above the tabs.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/controls/Text';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { tabOfScreen, tabs } from '@/routing/routes';
import { colors } from '@/theme';

/**
 * Tabs and the screens inside them, which get no back button: 'Shop Mylist' is in the list,
 * 'Brands' is not.
 */
const tabPages = [...tabs, ...Object.keys(tabOfScreen)];

/** Stands for a screen that is still to come. */
export function ComingScreen({ route: { name } }: { route: { name: string } }) {
  // The check is case-sensitive: 'Experiences Live' gets no header here, the tab `experiences`
  // does.
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      {!name.startsWith('Experiences') && (
        <HeaderComponent isBack={!tabPages.includes(name)} title={name} />
      )}
      <View style={styles.middle}>
        <Text style={styles.text}>Coming soon</Text>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { color: colors.gray_5 },
});
