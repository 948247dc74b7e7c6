/*
 * Draws the top of a tab: a search bar below the status bar and one button per page. It holds no
 * state of its own. The owner passes the current page's name, which marks the active button, and a
 * press logs that page's event and navigates to it.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PageButtons } from '@/components/controls/PageButtons';
import { SearchBar } from '@/components/search/SearchBar';
import { go } from '@/routing/navigate';
import type { RouteName } from '@/routing/routes';
import { logAnalytics } from '@/services/analytics';
import { colors, styling } from '@/theme';

interface TabPage {
  /**
   * Narrows the route names to those with one of these beginnings: 'Shop Recipes' fits, while
   * 'shop' is a type error.
   */
  name: Extract<RouteName, `Experiences ${string}` | `Shop ${string}`>;
  title: string;
  event: string; // for analytics
}

/** The search bar and the buttons for a tab's pages. */
export function TabHeader({ pages, page }: { pages: TabPage[]; page: string }) {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: insets.top + 8 }]}>
      <SearchBar containerStyle={styles.search} />
      <PageButtons
        pages={pages.map(({ name, title, event }) => ({
          title,
          isActive: name === page,
          onPress() {
            logAnalytics(event);
            go(name);
          },
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  search: { marginHorizontal: styling.margin },
});
