/*
 * Confirms that a stream has been planned, shows when it starts and offers three ways on: sharing
 * it, seeing the host's streams or opening the profile. The stream comes in as a prop, so nothing
 * is loaded here. The share button reports the press and opens the overlay rendered at the bottom
 * of the page.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { useLivestreamShare } from '@/components/livestreams/useLivestreamShare';
import { useNow } from '@/hooks/useNow';
import { useReplaceScreen } from '@/hooks/useReplaceScreen';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';
import { go } from '@/routing/navigate';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { colors, coralWords, styling, textStyles } from '@/theme';
import { describeStart, startOf } from '@/utils/livestreamStart';
import { windowWidth } from '@/utils/windowSize';

import { PlannedFooter } from './PlannedFooter';

/** A livestream has been planned: time to invite people, or to see what else is. */
export function LivestreamScheduleSuccess({ stream }: { stream: Livestream }) {
  const { t } = useTranslation();
  const replace = useReplaceScreen();
  // Recomputed through useNow because the wording depends on the current time. The result may be
  // empty, in which case the line stays in the layout without words.
  const start = useNow(() => describeStart(startOf(stream.start_date)));
  const { onToggleShare, renderShareOverlay } = useLivestreamShare(stream, 'invitation');
  // Reports to both analytics services before opening the overlay, so the press counts even if the
  // user then closes it without sharing.
  const share = () => {
    logAnalytics('vm_livestream_share');
    // The same event name as the options sheet uses for planned streams, which lets shares from
    // both places be counted together.
    mixpanel.track('scheduled_livestream_share_press', { id: stream.id });
    onToggleShare();
  };
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.middle}>
        <Picture
          fit="contain"
          source={require('@/assets/images/livestream/schedule_success.webp')}
          style={styles.picture}
        />
        <Text role="heading" style={styles.title}>
          {t('livestream:SUCCESS_SCHEDULED')}
        </Text>
        <Text style={styles.start}>{start}</Text>
        <Text style={styles.text}>{t('livestream:SCHEDULED_INFO')}</Text>
      </View>
      <PlannedFooter
        next={{
          title: t('livestream:SEE_SCHEDULE'),
          // Replaces this page, so going back from the schedule does not return to a confirmation
          // that has served its purpose. The id is the host's and not the stream's.
          onPress: () => replace('User Livestreams', { id: stream.user_id }),
        }}
        onShare={share}
        other={{ title: t('livestream:GO_TO_PROFILE'), onPress: () => go('Profile') }}
        shareIcon="send"
      />
      {renderShareOverlay()}
    </SafeAreaView>
  );
}

/**
 * Computed once, when the module loads. The picture takes its size from the window width in a
 * ratio of 3 to 2: a window 400 wide gives 240 by 160, and fit="contain" shows the image whole
 * within that.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: styling.margin },
  picture: {
    width: windowWidth * 0.6,
    height: windowWidth * 0.4,
    marginBottom: styling.margin,
    backgroundColor: colors.transparent,
  },
  title: { ...textStyles.heading, textAlign: 'center' },
  start: { ...textStyles.title, marginTop: 8, color: coralWords, textAlign: 'center' },
  text: { ...textStyles.reading, marginTop: 8, color: colors.gray_2, textAlign: 'center' },
});
