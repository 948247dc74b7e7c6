/*
 * Shows a challenge among the search results with its hashtag, its status and date and, if it has
 * one, its organizer. ResultCard provides the frame and the picture, and a press is logged before
 * the challenge opens.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { challengeStatusIconUrl, challengeUrl } from '@/config/addresses';
import { useTranslation } from '@/i18n';
import type { Challenge } from '@/models/records';
import { push } from '@/routing/navigate';
import { logAnalytics } from '@/services/analytics';
import { colors, fonts, textStyles } from '@/theme';
import { formatDateWithStatus, getChallengeStatus } from '@/utils/challengeStatus';

import { ResultCard } from './ResultCard';

export function ChallengeCard({ challenge }: { challenge: Challenge }) {
  const { t } = useTranslation();
  const { id, hashtag, image, status, status_icon, organizer } = challenge;
  const open = () => {
    logAnalytics('vm_challenge_clicked', { challenge: id, from: 'Search', section: 'Search' });
    push('Challenge', { id });
  };
  // A daily challenge shows its status without a date; the others get one from
  // formatDateWithStatus.
  const date = status === 'Daily Cooking' ? '' : formatDateWithStatus(challenge);
  // The picture and the status icon are names that are appended to their base addresses.
  return (
    <ResultCard onPress={open} picture={challengeUrl + image}>
      <Text numberOfLines={1} style={styles.hashtag}>
        {hashtag}
      </Text>
      <View style={styles.line}>
        <Image source={challengeStatusIconUrl + status_icon} style={styles.icon} />
        <Text style={styles.text}>{`${getChallengeStatus(status, t)} ${date}`}</Text>
      </View>
      {organizer && (
        <Text numberOfLines={2} style={styles.text}>
          {`${t('challenge:CHALLENGE_IN_PARTNER')} ${organizer.name}`}
        </Text>
      )}
    </ResultCard>
  );
}

/**
 * In a row, text doesn't shrink by default in React Native. With flexShrink a long status wraps
 * beside the icon and doesn't run out of the card.
 */
const styles = StyleSheet.create({
  hashtag: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 15, height: 15 },
  text: { ...textStyles.text, flexShrink: 1, color: colors.gray_2 },
});
