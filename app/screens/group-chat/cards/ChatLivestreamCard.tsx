/*
 * Shows a shared livestream as one tall picture with everything else lying on it: a badge for its
 * state at the top, and the start time, title and button at the bottom. The state decides which of
 * these appear and what the button says. ContentCard supplies the loaded stream, and a small
 * component of its own keeps the start time up to date.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { LivestreamBadge, stateOf } from '@/components/livestreams/LivestreamBadge';
import { livestreamDefaultThumbnailUrl } from '@/config/addresses';
import { useLivestreamData } from '@/hooks/api/livestreams';
import { useNow } from '@/hooks/useNow';
import { openLivestream } from '@/routing/openLivestream';
import { getDeeplinkParamsLivestream } from '@/routing/shareLinks';
import { colors, fonts, hexAlpha, textStyles } from '@/theme';
import { describeMoment } from '@/utils/eventTime';
import { startOf } from '@/utils/livestreamStart';

import { ContentCard, type CardProps } from './ContentCard';
import { CardButton, CardPicture } from './parts';

/**
 * Width by height, so the picture is upright: a width of 240 gives a height of 320.
 */
const SHAPE = 3 / 4;

export function ChatLivestreamCard({ id, onLink }: CardProps) {
  // The title and the button lie on the picture, so lines is 0 and the placeholder consists of the
  // picture alone.
  return (
    <ContentCard
      {...useLivestreamData({ id })}
      lines={0}
      linkTo={(stream) => getDeeplinkParamsLivestream(stream, 'Livestream Replay')}
      onLink={onLink}
      shape={SHAPE}>
      {(stream) => {
        // The state may be undefined, and then neither badge nor button appears. An upcoming
        // stream with a date shows its time but no button, one without a date shows the button but
        // no time, and a replay gets the outlined button.
        const state = stateOf(stream);
        const start = startOf(stream.start_date);
        // A stream without a date may begin at any moment, so it can be opened already.
        const isOpen = state === 'upcoming' ? !stream.start_date : state !== undefined;
        // A stream without a thumbnail gets the default one, so this picture is not left empty.
        // The gradient darkens towards the bottom, which keeps the white text readable on bright
        // pictures.
        return (
          <CardPicture path={stream.thumbnail ?? livestreamDefaultThumbnailUrl} shape={SHAPE}>
            <LinearGradient
              colors={[colors.black + hexAlpha[0], colors.black + hexAlpha[70]]}
              style={styles.shade}>
              {state === 'upcoming' && start && (
                <View style={styles.time}>
                  <Icon set="material" name="calendar-month" color={colors.white} size={12} />
                  <Start of={start} />
                </View>
              )}
              <Text numberOfLines={2} style={styles.title}>
                {stream.title}
              </Text>
              {isOpen && (
                <View style={styles.button}>
                  <CardButton
                    isOutlined={state === 'replay'}
                    onPress={() => openLivestream(stream, false)}
                    title={state === 'replay' ? 'Watch replay' : 'Watch now!'}
                  />
                </View>
              )}
            </LinearGradient>
            {state && (
              <View style={styles.badge}>
                <LivestreamBadge state={state} />
              </View>
            )}
          </CardPicture>
        );
      }}
    </ContentCard>
  );
}

/**
 * Needs to be a component because useNow is a hook. The function that draws the card runs only
 * when content exists, and the time appears only for some states, so a hook called there would
 * break React's fixed order.
 */
function Start({ of }: { of: Date }) {
  const start = useNow(() => describeMoment(of));
  return (
    <Text numberOfLines={1} style={styles.start}>
      {start}
    </Text>
  );
}

/**
 * The shade covers the whole picture and pushes its content to the lower edge. The badge's box
 * spans the width less 6 on each side, and as a row it lets the badge keep its natural width.
 */
const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    paddingHorizontal: 8,
    paddingBottom: 14,
  },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  start: {
    ...textStyles.small,
    flexShrink: 1,
    fontFamily: fonts.lato.bold,
    textTransform: 'uppercase',
    color: colors.white,
  },
  title: {
    ...textStyles.reading,
    lineHeight: 20,
    fontFamily: fonts.lato.semiBold,
    color: colors.white,
  },
  button: { marginTop: 16 },
  badge: { position: 'absolute', top: 6, left: 6, right: 6, flexDirection: 'row' },
});
