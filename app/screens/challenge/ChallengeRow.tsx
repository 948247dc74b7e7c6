/*
 * Renders one entry of the challenge list: the details on top and a strip of submissions below.
 * The date chip is worked out once per row and shared, so the label and the strip go by the same
 * state of the challenge. Pressing the details and asking for more in the strip lead to the same
 * page. The placeholders reuse the row's styles, so loading and loaded rows line up.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { Skeleton } from '@/components/states/Skeleton';
import { useNow } from '@/hooks/useNow';
import { useTranslation } from '@/i18n';
import type { Challenge } from '@/models/records';
import { push } from '@/routing/navigate';
import { colors, coralWords, fonts, radii, styling, textStyles } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';
import { getChallengeDateChip, type DateChip } from '@/utils/challengeTimeLeft';
import { abbreviateNumber } from '@/utils/numbers';

import { DateComponent } from './DateComponent';
import { SubmissionPlaceholders, SubmissionStrip } from './SubmissionStrip';

/** A challenge in the list, with the first that was entered in it. */
export function ChallengeRow({ challenge }: { challenge: Challenge }) {
  const { id, start_date, end_date } = challenge;
  const chip = useNow(() => getChallengeDateChip(start_date, end_date));
  // Passes the record along with the id, which ChallengeContainer hands to its query as data
  // already at hand.
  const open = () => push('Challenge', { id, data: challenge });
  return (
    <View style={styles.row}>
      <Details challenge={challenge} chip={chip} onPress={open} />
      <SubmissionStrip challenge={challenge} dateType={chip.type} onSeeMore={open} />
    </View>
  );
}

/**
 * The chip comes from outside and is not worked out here, so whoever renders Details can use the
 * same one for other parts.
 */
interface DetailsProps {
  challenge: Challenge;
  chip: DateChip;
  onPress: () => void;
}

/** The name of a challenge with its views, dates and rewards. */
export function Details({ challenge, chip, onPress }: DetailsProps) {
  const { t } = useTranslation();
  const { hashtag, views, rewards, promo_code, promo_website } = challenge;
  // Views are left out at 0. A promotion needs only one of code and website to get its tag, and
  // the tags wrap onto another line when they do not fit beside the dates.
  return (
    <Touchable onPress={onPress} style={styles.header}>
      <View style={styles.line}>
        <Text numberOfLines={1} role="heading" style={styles.hashtag}>
          {hashtag}
        </Text>
        {views > 0 && <Text style={styles.views}>{abbreviateNumber(views)}</Text>}
        <Icon color={coralWords} name="arrow-forward" set="material" size={20} />
      </View>
      <View style={[styles.line, styles.tags]}>
        <DateComponent {...chip} />
        {rewards && (
          <Tag icon={{ set: 'material', name: 'card-giftcard' }}>
            {t('challenge:CHALLENGE_REWARD')}
          </Tag>
        )}
        {(promo_code || promo_website) && (
          <Tag icon={{ set: 'material', name: 'local-offer' }}>
            {t('challenge:CHALLENGE_PROMOTION_CODE')}
          </Tag>
        )}
      </View>
    </Touchable>
  );
}

/** Placeholders while the challenges load. */
export const ChallengePlaceholders = () =>
  [1, 2, 3].map((key) => (
    <View key={key} style={styles.row}>
      <Skeleton style={styles.header}>
        <PlaceholderLine of="title" />
        <PlaceholderLine style={styles.chip} />
      </Skeleton>
      <SubmissionPlaceholders />
    </View>
  ));

/**
 * The icon's set and name are spread first, so the grey colour and the size of 16 hold for each
 * tag. The children are limited to a string because they go into a single Text.
 */
const Tag = ({ icon, children }: { icon: IconGlyph; children: string }) => (
  <View style={styles.tag}>
    <Icon {...icon} color={colors.gray_11} size={16} />
    <Text style={styles.tagText}>{children}</Text>
  </View>
);

/**
 * The hashtag takes the width that is left and is cut to one line, which keeps the views and the
 * arrow at the right edge. The chip style belongs to the placeholder of the date label, so it
 * should follow that label's size. Row and header are used by real rows and placeholders alike,
 * and a change to them moves both.
 */
const styles = StyleSheet.create({
  row: {
    gap: 10,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray_12,
  },
  header: { gap: 6, paddingHorizontal: styling.margin },
  chip: { width: 120, height: 24, borderRadius: radii.round },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  tags: { flexWrap: 'wrap', gap: 10 },
  hashtag: { ...textStyles.title, flex: 1 },
  views: { ...textStyles.text, fontFamily: fonts.lato.bold, color: coralWords },
  tag: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  tagText: { ...textStyles.small, color: colors.gray_2 },
});
