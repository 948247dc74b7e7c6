/*
 * Shows past searches as rows that can be repeated or deleted, under a heading with a button that
 * clears them all. The rows come from useRecentSearch and pass through RemovableRows, which draws
 * them with renderRow. A press on a row's text hands its query and id up to the parent, while both
 * kinds of deletion go straight back to the hook. The component keeps no state of its own, so the
 * screen follows the hook's data.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { IconButton } from '@/components/controls/IconButton';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { PageLoader } from '@/components/states/PageLoader';
import { RemovableRows } from '@/components/states/RemovableRows';
import { useRecentSearch } from '@/hooks/api/search';
import { useTranslation } from '@/i18n';
import { colors, styling, textStyles } from '@/theme';

/** The user's recent searches. Renders nothing if there are none. */
export function RecentSearch({ onPress }: { onPress: (query: string, id: number) => void }) {
  const { t } = useTranslation();
  const { data, isLoading, deleteOneRecentSearch, deleteAllRecentSearch } = useRecentSearch();
  // Both hooks stand above this return because React needs the same hooks to run in the same order
  // at each render. An empty list alone must not hide the block: with no data and isLoading true,
  // the heading and the loader show, without the clear button.
  if (data.length === 0 && !isLoading) return null;
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {t('search:SEARCH_RECENT')}
        </Text>
        {data.length > 0 && (
          <Button
            onPress={() => void deleteAllRecentSearch()}
            title={t('search:SEARCH_CLEAR')}
            variant="link"
          />
        )}
      </View>
      {isLoading && <PageLoader />}
      <RemovableRows
        renderRow={({ id, query }) => (
          <View style={styles.row}>
            <Touchable onPress={() => onPress(query, id)} style={styles.entry}>
              <Text numberOfLines={1} style={styles.query}>
                {query}
              </Text>
            </Touchable>
            <IconButton
              color={colors.gray_11}
              edge="right"
              icon={{ set: 'material', name: 'close' }}
              label={`${t('general:GENERAL_DELETE')}: ${query}`}
              onPress={() => void deleteOneRecentSearch(id)}
              size={18}
            />
          </View>
        )}
        rows={data}
      />
    </View>
  );
}

/**
 * The entry takes the width that the delete button leaves, so a long query is cut to one line
 * instead of pushing the button out of the row.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: styling.margin },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: styling.touch,
  },
  title: textStyles.title,
  row: {
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  entry: { flex: 1, justifyContent: 'center' },
  query: textStyles.reading,
});
