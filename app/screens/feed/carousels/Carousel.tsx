/*
 * Draws the frame that the feed's carousels share: a header, an optional count and a sideways row
 * of tiles. Callers bring the records and a function that draws one tile. With `news` the header
 * also gets a picture and a line with the age and the names.
 */
import { Image } from 'expo-image';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { TileRow } from '@/components/tiles/TileRow';
import { IMAGES } from '@/config/images';
import { useNow } from '@/hooks/useNow';
import { useScrollEnd } from '@/hooks/useScrollEnd';
import { useTranslation } from '@/i18n';
import type { Time } from '@/models/records';
import { sidewaysStyle } from '@/platform/longList';
import { colors, radii, styling, textStyles } from '@/theme';
import { formatDate } from '@/utils/dates';

interface CarouselProps<T> {
  title: ReactNode;
  records: readonly T[] | undefined;
  renderTile: (record: T, index: number) => ReactElement;
  /**
   * Without it the id alone is the key, and keys must be unique within one row of tiles.
   */
  keyOf?: (record: T) => string; // where ids repeat
  onSeeAll?: () => void;
  news?: News;
  onScrollEnd?: () => void; // a scroll has come to its end
}

/** Who has published something new, when and how much. */
interface News {
  at: Time | null;
  /**
   * In the order of the records, since the first one is the name that gets written out.
   */
  names: (string | undefined)[];
  /**
   * Only the words after the number. The number itself is the length of `records`.
   */
  count: string;
}

/** A row of tiles between two posts. Without tiles its title and margins don't show either. */
export function Carousel<T extends { id: number }>({
  title,
  records = [],
  renderTile,
  keyOf = ({ id }) => String(id),
  onSeeAll,
  news,
  onScrollEnd,
}: CarouselProps<T>) {
  const { t } = useTranslation();
  // Without news or without a time this is falsy, and the filter below then drops it together with
  // its bullet.
  const age = useNow(() => news?.at && formatDate(news.at));
  const onScroll = useScrollEnd(onScrollEnd);
  // Must stay below the hooks. Records often arrive after the first render, and React needs the
  // same hooks to run before and after that.
  if (records.length === 0) return null;
  return (
    <View style={styles.carousel} testID="carousel">
      <View style={styles.header}>
        {news && (
          <Image accessibilityLabel="" source={IMAGES.LOGO.VEMORA.SQUARE} style={styles.picture} />
        )}
        <View style={styles.titles}>
          <Text role="heading" style={textStyles.title}>
            {title}
          </Text>
          {news && (
            <Text numberOfLines={1} style={styles.faint}>
              {[age, namesLine(news.names)].filter(Boolean).join(' • ')}
            </Text>
          )}
        </View>
        {onSeeAll && (
          <Button onPress={onSeeAll} title={t('general:GENERAL_SEE_ALL')} variant="link" />
        )}
      </View>
      {news && (
        <Text style={styles.count}>
          {records.length} {news.count}
        </Text>
      )}
      <TileRow
        data={records}
        keyExtractor={keyOf}
        onScroll={onScroll}
        renderTile={renderTile}
        style={sidewaysStyle}
      />
    </View>
  );
}

/**
 * Three names, Ann, Ben and Cleo, give "Ann and 2 others". With two names `others` has a length of
 * 1, so only the first is written.
 */
function namesLine([first = '', ...others]: (string | undefined)[]) {
  return others.length > 1 ? `${first} and ${others.length} others` : first;
}

const styles = StyleSheet.create({
  carousel: { gap: styling.gap, paddingVertical: styling.margin, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
  },
  picture: { width: 50, height: 50, borderRadius: radii.round },
  titles: { flex: 1, gap: 2 },
  faint: { ...textStyles.small, color: colors.gray_2 },
  count: { ...textStyles.text, paddingHorizontal: styling.margin, color: colors.gray_2 },
});
