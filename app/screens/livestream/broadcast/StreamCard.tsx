/*
 * Fills the screen in place of a stream that can't be watched now. `state` picks the texts and the
 * badge, while the stream itself supplies the picture, host, title and views of the tile. Both
 * ways out use `go` with a fixed screen, so they don't depend on how the user got here: the arrow
 * leads to the home feed, the button to the list of streams.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { BackButton } from '@/components/header/BackButton';
import { LivestreamTile } from '@/components/livestreams/LivestreamTile';
import { useNow } from '@/hooks/useNow';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { go } from '@/routing/navigate';
import { colors, styling, textStyles } from '@/theme';
import { describeStart, startOf } from '@/utils/livestreamStart';

/**
 * The keys of this table are also the values that `state` may have. A state added here is accepted
 * at once, but gets the 'live' badge and a text without a start, because the code below only
 * singles out 'early'.
 */
const texts = {
  early: { title: 'livestream:EARLY_TITLE', info: 'livestream:EARLY_INFO' },
  not_started: { title: 'livestream:UPCOMING_TITLE', info: 'livestream:UPCOMING_INFO' },
  ended: { title: 'livestream:ENDED_TITLE', info: 'livestream:ENDED_INFO' },
} as const;

interface StreamCardProps {
  stream: Livestream;
  /**
   * Also ends up in the test id, so 'ended' gives `ls_card_ended`.
   */
  state: keyof typeof texts;
}

/** Says that a stream hasn't started yet, or is over. */
export function StreamCard({ stream, state }: StreamCardProps) {
  const { t } = useTranslation();
  const { title, info } = texts[state];
  // Worked out in every state, since a hook can't be called conditionally, but only appended to
  // the text when the state is 'early'.
  const start = useNow(() => describeStart(startOf(stream.start_date)));
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.header}>
        <BackButton color={colors.white} onPress={() => go('Feed Stories')} />
        <Text style={styles.back}>{t('livestream:BACK_TO_HOME')}</Text>
      </View>
      <View style={styles.middle}>
        <View testID={`ls_card_${state}`}>
          <LivestreamTile
            badge={state === 'early' ? 'upcoming' : 'live'}
            cover={stream.thumbnail}
            host={stream.user}
            title={stream.title}
            views={stream.highest_views}
          />
        </View>
        <Text role="heading" style={styles.title}>
          {t(title)}
        </Text>
        <Text style={styles.info}>{state === 'early' ? `${t(info)} ${start}` : t(info)}</Text>
        <Button
          onPress={() => go('Experiences Live')}
          style={styles.button}
          title={t('livestream:ENDED_BUTTON')}
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  back: { ...textStyles.title, color: colors.white },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
  },
  title: {
    ...textStyles.heading,
    marginTop: styling.gap,
    color: colors.white,
    textAlign: 'center',
  },
  info: { ...textStyles.reading, color: colors.white, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: styling.gap },
});
