/*
 * Writes the time of an event on one line, or a fixed phrase while the event is on.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { useNow } from '@/hooks/useNow';
import { useTranslation } from '@/i18n';
import { colors, coralWords, fonts, textStyles } from '@/theme';
import { describeEventTime, type EventTime } from '@/utils/eventTime';

/** The dates of an event, in the user's time zone. */
export function EventDateHeader(time: EventTime) {
  const { t } = useTranslation();
  // `isNow` replaces the text, while `isOver` changes only its colour.
  const { text, isOver, isNow } = useNow(() => describeEventTime(time));
  return (
    <Text numberOfLines={1} style={[styles.time, isOver && styles.over]}>
      {isNow ? t('events:HAPPENING_NOW') : text}
    </Text>
  );
}

/**
 * `over` has to follow `time` in the style array, or its grey would not replace the coral.
 */
const styles = StyleSheet.create({
  time: {
    ...textStyles.small,
    fontFamily: fonts.lato.bold,
    textTransform: 'uppercase',
    color: coralWords,
  },
  over: { color: colors.gray_11 },
});
