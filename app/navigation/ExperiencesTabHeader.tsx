import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SearchBar } from '@/components/search/SearchBar';
import { useTranslation } from '@/i18n';
import { go } from '@/routing/navigate';
import { logAnalytics } from '@/services/analytics';
import { colors, styling } from '@/theme';

import { PageButtons } from './PageButtons';

const pages = [
  { name: 'Experiences Live', title: 'tab:TAB_LIVE', event: 'vm_experiences_live' },
  {
    name: 'Experiences Challenges',
    title: 'tab:TAB_CHALLENGES',
    event: 'vm_experiences_challenges',
  },
  { name: 'Experiences Events', title: 'tab:TAB_EVENTS', event: 'vm_experiences_events' },
] as const;

/** `page` is the name of the page on screen; its stack has none before it is first shown. */
export function ExperiencesTabHeader({
  page = 'Experiences Challenges',
}: {
  page?: string | undefined;
}) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: insets.top + 8 }]}>
      <SearchBar containerStyle={styles.search} />
      <PageButtons
        pages={pages.map(({ name, title, event }) => ({
          title: t(title),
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
  search: { marginHorizontal: styling.globalSpacing },
});
