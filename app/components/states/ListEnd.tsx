import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import type { usePagedList } from '@/hooks/api/cache/pagedList';
import { useTranslation } from '@/i18n';
import { colors, textStyles } from '@/theme';

type List = Pick<
  ReturnType<typeof usePagedList>,
  | 'error'
  | 'hasNextPage'
  | 'isLoading'
  | 'isFetchingNextPage'
  | 'isPaused'
  | 'onEndReached'
  | 'refetch'
>;

/** The end of a paged list: the next page is loading, has failed, or waits for a connection. */
export function ListEnd({ list }: { list: List }) {
  const { t } = useTranslation();
  if (list.isLoading || list.isFetchingNextPage) {
    return <ActivityIndicator color={colors.red_1} style={styles.end} />;
  }
  if (list.isPaused && list.hasNextPage) {
    return (
      <View style={[styles.end, styles.offline]}>
        <Text style={styles.text}>{t('general:GENERAL_OFFLINE')}</Text>
      </View>
    );
  }
  if (!list.error) return null;
  return (
    <Button
      onPress={() => (list.hasNextPage ? list.onEndReached() : list.refetch())}
      style={styles.end}
      title={t('general:GENERAL_OFFLINE_RETRY')}
      variant="clear"
    />
  );
}

const styles = StyleSheet.create({
  // The same height in each state: a FlatList calls `onEndReached` again whenever its height
  // changes.
  end: { height: 48, marginVertical: 16 },
  offline: { alignItems: 'center', justifyContent: 'center' },
  text: { ...textStyles.text, color: colors.gray_11 },
});
