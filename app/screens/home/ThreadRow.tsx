/*
 * Provides the common layout of the home page's rows, used by the fixed links and by the chat
 * rooms, together with its loading state. The caller supplies the content of the second line, and
 * the row supplies the picture, the title line and the touch area.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { PlaceholderMedia } from '@/components/states/PlaceholderMedia';
import { Skeleton } from '@/components/states/Skeleton';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

interface ThreadRowProps {
  picture: string;
  title: string;
  badge?: ReactNode; // before the title
  time?: string;
  /**
   * Laid out in a row, so several elements sit side by side; a text among them needs `flex: 1` to
   * be cut off rather than push the others out.
   */
  children: ReactNode; // the second line
  onPress: () => void;
}

/** A row of the home page: a picture, a title, and a second line. */
export function ThreadRow({ picture, title, badge, time, children, onPress }: ThreadRowProps) {
  // `time` is tested with a ternary because `time && …` would leave an empty string directly
  // inside a `View`, which React Native doesn't allow outside a `Text`.
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Picture
        fades={false}
        placeholder={{ set: 'material', name: 'groups' }}
        source={picture}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          {badge}
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {time ? <Text style={styles.time}>{time}</Text> : null}
        </View>
        <View style={styles.line}>{children}</View>
      </View>
    </Touchable>
  );
}

/** Placeholders for rows that are still loading. */
export const ThreadPlaceholders = () => (
  <Skeleton>
    {[1, 2, 3, 4].map((row) => (
      <View key={row} style={styles.row}>
        <PlaceholderMedia style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <PlaceholderLine style={styles.shortWords} />
          </View>
          <View style={styles.line}>
            <PlaceholderLine style={styles.words} />
          </View>
        </View>
      </View>
    ))}
  </Skeleton>
);

/**
 * Two lines of at least 20 with a gap of 2 make 42, less than the picture's 50, so a row is 50 + 2
 * × 10 = 70 high unless the text grows. The `minHeight` also gives the placeholder bars, 14 high,
 * the space of a real line. `title` takes the remaining width, so a long one is cut before the
 * time.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: styling.margin,
    paddingVertical: 10,
  },
  picture: { width: 50, height: 50, borderRadius: radii.round },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 20 },
  title: { ...textStyles.reading, flex: 1, fontFamily: fonts.lato.bold },
  time: { ...textStyles.small, color: colors.gray_11 },
  shortWords: { width: '40%', height: 14 },
  words: { width: '75%', height: 14 },
});
