import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { PlaceholderMedia } from '@/components/states/PlaceholderMedia';
import { Skeleton } from '@/components/states/Skeleton';
import { PictureLabel } from '@/components/tiles/PictureLabel';
import { eventsBannerImageUrl } from '@/config/addresses';
import { useTranslation } from '@/i18n';
import type { Event } from '@/models/records';
import { push } from '@/routing/navigate';
import { colors, radii, raisedCard, textStyles } from '@/theme';
import { abbreviateNumber } from '@/utils/numbers';

import { EventDateHeader } from './EventDateHeader';

/** An event at full width; it opens the event's page. */
export function EventCard({ event }: { event: Event }) {
  const { t } = useTranslation();
  // A count of zero leaves `false`, which the filter removes, so `join` puts a dot only between
  // two real texts. With 5 views and 0 interested the list has one entry and no dot; with both at
  // zero the line is empty.
  const counts = [
    event.views > 0 && `${abbreviateNumber(event.views)} ${t('events:VIEWS')}`,
    event.interests_count > 0 &&
      `${abbreviateNumber(event.interests_count)} ${t('events:INTERESTED')}`,
  ].filter(Boolean);
  // A missing or empty `banner_image` passes through `&&` as it is, so the base address is not
  // requested by itself.
  return (
    <Touchable onPress={() => push('Event', { id: event.id })} style={styles.card}>
      <Picture
        source={event.banner_image && eventsBannerImageUrl + event.banner_image}
        style={styles.picture}
      />
      {event.is_interested && (
        <PictureLabel
          corner="right"
          icon={{ set: 'material', name: 'check-circle', color: colors.green_5, size: 16 }}>
          {t('events:JOINED')}
        </PictureLabel>
      )}
      <View style={styles.texts}>
        <EventDateHeader end_date={event.end_date} start_date={event.start_date} />
        <Text numberOfLines={2} style={styles.title}>
          {event.name}
        </Text>
        <Text style={styles.counts}>{counts.join(' • ')}</Text>
      </View>
    </Touchable>
  );
}

/** Stands for cards of events. */
export const EventPlaceholders = () => (
  <Skeleton>
    {[1, 2].map((key) => (
      <View key={key} style={styles.card}>
        <PlaceholderMedia style={[styles.picture, styles.grey]} />
        <View style={styles.texts}>
          <PlaceholderLine of="small" />
          <PlaceholderLine of="title" style={styles.name} />
          <PlaceholderLine of="small" />
        </View>
      </View>
    ))}
  </Skeleton>
);

/**
 * The height of `picture` follows from its width: 320 wide gives 180 high. `grey` comes after it
 * in the placeholder and sets the height to auto, to leave it to that ratio. The `minHeight` of
 * `counts` keeps the line's room when there is nothing to count.
 */
const styles = StyleSheet.create({
  card: raisedCard,
  picture: {
    width: '100%',
    aspectRatio: 16 / 9,
    borderTopLeftRadius: radii.panel,
    borderTopRightRadius: radii.panel,
  },
  grey: { height: 'auto' },
  name: { width: '70%' },
  texts: { gap: 4, padding: 14 },
  title: textStyles.title,
  counts: { ...textStyles.small, minHeight: 16, color: colors.gray_11 },
});
