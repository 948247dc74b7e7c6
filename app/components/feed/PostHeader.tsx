/*
 * Lays out the head of a card: the avatar, a line with the author's name and deed, the time below
 * it, and a corner for the caller to fill. `PostTitle` is meant for the `children`, where it
 * continues the same line of text in bold.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import type { ChallengeRef, Time } from '@/models/records';
import { fonts, styling, textStyles } from '@/theme';

import { FeedTimeRow } from './FeedTimeRow';

interface PostHeaderProps {
  author:
    { name: string; picture: string | null | undefined; onPress: () => void } | null | undefined;
  /**
   * Rendered inside a Text right after the name, so it has to bring its own leading space.
   */
  children?: ReactNode; // what the author did, as it follows the name
  /**
   * Without a date the whole row is dropped, and `challenge` with it.
   */
  date?: Time;
  challenge?: Pick<ChallengeRef, 'id' | 'hashtag'> | null | undefined;
  corner: ReactNode;
}

/** Who published what, and when. */
export function PostHeader({ author, children, date, challenge, corner }: PostHeaderProps) {
  // The avatar is hidden from screen readers and the tab order because the name beside it is a
  // link with the same action. Without an author the name is left out and the avatar has nothing
  // to run.
  return (
    <View style={styles.header}>
      <Touchable aria-hidden onPress={author?.onPress} tabIndex={-1}>
        <Avatar source={author?.picture} />
      </Touchable>
      <View style={styles.who}>
        <Text style={styles.line}>
          {author && (
            <Text onPress={author.onPress} role="link" style={styles.bold}>
              {author.name}
            </Text>
          )}
          {children}
        </Text>
        {date !== undefined && <FeedTimeRow challenge={challenge} date={date} />}
      </View>
      <View style={styles.corner}>{corner}</View>
    </View>
  );
}

interface PostTitleProps {
  children: string;
  /**
   * Undefined gives plain bold text: the role is then undefined too, so it is not announced as a
   * link.
   */
  onPress: (() => void) | undefined;
}

/** What a header names: a recipe, or the title of a post. */
export function PostTitle({ children, onPress }: PostTitleProps) {
  return (
    <Text onPress={onPress} role={onPress && 'link'} style={styles.bold}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingVertical: 12,
  },
  corner: { marginRight: -10 }, // the dots themselves end at the margin
  who: { flex: 1, gap: 3 },
  line: textStyles.text,
  bold: { fontFamily: fonts.lato.bold },
});
