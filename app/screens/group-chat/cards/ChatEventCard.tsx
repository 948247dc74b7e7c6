/*
 * Shows a shared event with its banner, dates, name and description and a button that opens it.
 * The event's query feeds ContentCard, which waits for the data before it calls the function that
 * draws the content.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { EventDateHeader } from '@/components/events/EventDateHeader';
import { eventsBannerImageUrl } from '@/config/addresses';
import { useEvent } from '@/hooks/api/events';
import { useTranslation } from '@/i18n';
import { push } from '@/routing/navigate';
import { getDeeplinkParamsEvent } from '@/routing/shareLinks';

import { ContentCard, type CardProps } from './ContentCard';
import { CardButton, CardPicture, CardText, CardTitle } from './parts';

/**
 * Used for the placeholder and the banner alike, so the height stays the same when the event has
 * loaded.
 */
const SHAPE = 16 / 9;

export function ChatEventCard({ id, onLink }: CardProps) {
  const { t } = useTranslation();
  // The banner's address is put together only if the event has a banner. Otherwise the empty value
  // reaches CardPicture, which keeps the space free. Three lines are announced for the
  // placeholder, as this card has a row for the dates as well.
  return (
    <ContentCard
      {...useEvent(id)}
      lines={3}
      linkTo={getDeeplinkParamsEvent}
      onLink={onLink}
      shape={SHAPE}>
      {({ banner_image, start_date, end_date, name, description }) => (
        <>
          <CardPicture path={banner_image && eventsBannerImageUrl + banner_image} shape={SHAPE} />
          <View style={styles.time}>
            <Icon set="material" name="calendar-month" size={12} />
            <EventDateHeader end_date={end_date} start_date={start_date} />
          </View>
          <CardTitle>{name}</CardTitle>
          <CardText>{description}</CardText>
          <CardButton onPress={() => push('Event', { id })} title={t('events:JOIN_EVENT')} />
        </>
      )}
    </ContentCard>
  );
}

const styles = StyleSheet.create({
  time: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 2 },
});
