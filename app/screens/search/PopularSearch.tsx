/*
 * Shows popular queries as wrapping options and hands the press callback on to each of them.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Option } from '@/components/search/Option';
import { usePopularSearch, useRecentSearch } from '@/hooks/api/search';
import { useTranslation } from '@/i18n';
import { styling, textStyles } from '@/theme';

/** Popular searches. They wait for the recent ones, which would push them down. */
export function PopularSearch({ onPress }: { onPress: (query: string) => void }) {
  const { t } = useTranslation();
  const { data } = usePopularSearch();
  // Read for its loading state alone; the recent searches themselves aren't shown here.
  const recent = useRecentSearch();
  // Has to come after the hooks, which must run in the same order on each render. With no popular
  // searches the heading is left out too.
  if (data.length === 0 || recent.isLoading) return null;
  return (
    <View style={styles.block}>
      <Text role="heading" style={textStyles.title}>
        {t('search:SEARCH_POPULAR')}
      </Text>
      <View style={styles.options}>
        {data.map(({ id, query }) => (
          <Option id={id} key={id} name={query} onPress={onPress} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 14, paddingHorizontal: styling.margin, paddingVertical: 16 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
