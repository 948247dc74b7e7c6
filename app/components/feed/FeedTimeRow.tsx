/*
 * Puts the age of a post and, if it has one, the hashtag of its challenge on one row; pressing the
 * hashtag opens the challenge.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { useNow } from '@/hooks/useNow';
import { useTranslation } from '@/i18n';
import type { ChallengeRef, Time } from '@/models/records';
import { push } from '@/routing/navigate';
import { colors, fonts } from '@/theme';
import { formatDate } from '@/utils/dates';

interface FeedTimeRowProps {
  date: Time;
  /**
   * Null and undefined both leave just the age: the linking word, the icon and the hashtag all
   * depend on it.
   */
  challenge: Pick<ChallengeRef, 'id' | 'hashtag'> | null | undefined;
}

/** The age of a post, and the challenge that it was entered in. */
export function FeedTimeRow({ date, challenge }: FeedTimeRowProps) {
  const { t } = useTranslation();
  // The formatting is handed over as a function, not as a finished text, so that `useNow` can run
  // it itself.
  const age = useNow(() => formatDate(date));
  return (
    <View style={styles.row}>
      <Text style={[styles.text, styles.date]}>
        {age} {challenge && t('feed:FEED_IN')}
      </Text>
      {challenge && (
        <>
          <Icon set="material" name="emoji-events" color={colors.gray_11} size={14} />
          <Text
            numberOfLines={1}
            onPress={() => push('Challenge', { id: challenge.id })}
            role="link"
            style={[styles.text, styles.hashtag]}>
            {challenge.hashtag}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * Only the hashtag may shrink. A long one is cut on its single line, and the age stays whole.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { color: colors.gray_11, fontFamily: fonts.lato.semiBold, fontSize: 12, lineHeight: 16 },
  date: { flexShrink: 0 },
  hashtag: { flexShrink: 1, color: colors.green_12 },
});
