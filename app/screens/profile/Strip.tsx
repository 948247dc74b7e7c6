/*
 * Draws one titled section whose body depends on list.state: tiles, a placeholder, a note, or an
 * error with a retry button. Nothing is fetched here; the caller hands in its query, and retrying
 * calls that query's refetch. The tiles come separately as data, so a caller can show fewer than
 * the query holds.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { TilePlaceholders } from '@/components/states/Placeholders';
import { ListTitle } from '@/components/tiles/ListTitle';
import { TileRow, type TileRowProps } from '@/components/tiles/TileRow';
import type { ListState } from '@/hooks/api/cache/pagedList';
import { useTranslation } from '@/i18n';
import { logAnalytics } from '@/services/analytics';
import { colors, styling, textStyles } from '@/theme';

interface StripProps<T> extends Pick<TileRowProps<T>, 'data' | 'renderTile'> {
  title: string;
  /**
   * Just the two fields read here, so a whole query result fits.
   */
  list: { state: ListState; refetch: () => void };
  none: string; // the text of an empty list
  loading?: ReactNode; // in the shape of its tiles
  event?: string; // for analytics, with each drag
  /**
   * Naming undefined lets a caller pass a conditional, as Recipes does, even under
   * exactOptionalPropertyTypes.
   */
  onPressSeeAll?: (() => void) | undefined;
}

/** A section of the own profile: a title and a row of tiles. It also shows while it is empty. */
export function Strip<T extends { id: number }>({
  title,
  list,
  none,
  loading = <TilePlaceholders isRow />,
  event,
  onPressSeeAll,
  ...row
}: StripProps<T>) {
  // "See All" is dropped only for an empty list and stays during loading and after a failure. The
  // last branch takes every state not named before it, so a new ListState would appear as an error
  // until it gets its own branch.
  return (
    <View style={styles.strip}>
      <ListTitle onPressSeeAll={list.state === 'empty' ? undefined : onPressSeeAll} title={title} />
      {list.state === 'filled' ? (
        <TileRow {...row} onScrollBeginDrag={() => event && logAnalytics(event)} />
      ) : list.state === 'loading' ? (
        loading
      ) : list.state === 'empty' ? (
        <Text style={styles.note}>{none}</Text>
      ) : (
        <Missed onRetry={list.refetch} />
      )}
    </View>
  );
}

function Missed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View>
      <Text style={styles.note}>{t('general:GENERAL_API_ERROR')}</Text>
      <Button onPress={onRetry} title={t('general:GENERAL_OFFLINE_RETRY')} variant="clear" />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingTop: 24 },
  note: {
    ...textStyles.text,
    paddingHorizontal: styling.margin,
    paddingVertical: 12,
    color: colors.gray_11,
    textAlign: 'center',
  },
});
