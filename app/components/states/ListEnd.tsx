import { ActivityIndicator, StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import type { usePagedList } from '@/hooks/api/pagedList';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

type List = Pick<
  ReturnType<typeof usePagedList>,
  'error' | 'hasNextPage' | 'isLoading' | 'isFetchingNextPage' | 'onEndReached' | 'refetch'
>;

/** The foot of a list that is fetched page by page: more is on its way, or couldn't be had. */
export function ListEnd({ list }: { list: List }) {
  const { t } = useTranslation();
  if (list.isLoading || list.isFetchingNextPage) {
    return <ActivityIndicator color={colors.red_1} style={styles.end} />;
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
  // As high in each state: a list that grows or shrinks tells anew that its end was reached.
  end: { height: 48, marginVertical: 16 },
});
