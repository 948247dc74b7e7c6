/*
 * Shows the comments in an inverted list whose height is fitted to whole comments. Rows report
 * their measured heights to Chats, spaceFor turns these into the list's maximum height, and a
 * comment too long for the space is cut to its last lines. While the keyboard is open nothing is
 * rendered, but the measured heights remain in state.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Text } from '@/components/controls/Text';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { useVisibleRows } from '@/components/states/useVisibleRows';
import type { LivestreamChatMessage } from '@/hooks/api/livestreamChat';
import { useKeyboardOffset } from '@/platform/keyboard';
import { measureOnce } from '@/platform/measureOnce';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

import { GROUND } from './StreamShade';

interface ChatsProps {
  /**
   * The order matters: the inverted list puts the first entry at the bottom, and spaceFor counts
   * from it.
   */
  data: LivestreamChatMessage[]; // newest first
  /**
   * Called near the end of the data, which in the inverted list is the top, where the oldest
   * comments are.
   */
  onLoadMore?: () => void;
  onVisibleRows?: (seen: readonly LivestreamChatMessage[]) => void;
}

/** The comments on a stream, newest at the bottom. They make way for the keyboard. */
export function Chats({ data, onLoadMore, onVisibleRows }: ChatsProps) {
  const visibleRows = useVisibleRows({ onVisibleRows });
  const isKeyboardShown = useKeyboardOffset() > 0;
  // A height that is already known returns the same object, which spares a render and keeps
  // measuring from going round in circles.
  const [heights, setHeights] = useState<Heights>({});
  // Whoever has scrolled up and writes a comment sees it.
  const list = useRef<FlatList<LivestreamChatMessage>>(null);
  // The id of the newest highlighted comment, as find stops at the first match.
  const own = data.find(({ highlight }) => highlight)?.id;
  // Offset 0 is the bottom of an inverted list. If the keyboard still hides the list, there is no
  // ref to scroll, and the list starts at the bottom when it mounts again.
  useEffect(() => {
    if (own !== undefined) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [own]);
  // Has to come after the hooks, which must run in the same order on every render.
  if (isKeyboardShown) return null;
  return (
    <View
      style={[styles.chats, { maxHeight: spaceFor(data, heights) }]}
      testID="ls_comment_container">
      <FlatList
        {...visibleRows}
        data={data}
        inverted
        keyExtractor={({ id }) => String(id)}
        maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 20 }}
        onEndReached={onLoadMore}
        ref={list}
        renderItem={({ item, index }) => (
          <ErrorBoundary record={item}>
            <Comment
              index={index}
              isCut={(heights[item.id] ?? 0) > LONGEST}
              onHeight={(height) =>
                setHeights((known) =>
                  known[item.id] === height ? known : { ...known, [item.id]: height }
                )
              }
              said={item}
            />
          </ErrorBoundary>
        )}
        showsVerticalScrollIndicator={false}
        testID="ls_comment_list"
      />
    </View>
  );
}

interface CommentProps {
  said: LivestreamChatMessage;
  index: number;
  isCut: boolean; // only its last lines are visible
  /**
   * The measuring props sit on the outer row, so avatar and padding count towards the height.
   */
  onHeight: (height: number) => void;
}

const Comment = ({ said, index, isCut, onHeight }: CommentProps) => (
  <View
    {...measureOnce(onHeight)}
    style={[styles.row, isCut && styles.cut, said.highlight && styles.highlight]}>
    <Avatar
      size={32}
      source={said.user?.avatar}
      testID={`ls_commentator_${index}_image${said.user?.avatar ? '' : '_default'}`}
    />
    <View style={styles.lines}>
      {said.user?.name ? (
        <Text numberOfLines={1} style={styles.name} testID={`ls_commentator_${index}_name`}>
          {said.user.name}
        </Text>
      ) : null}
      <Text style={styles.text} testID={`ls_comment_${index}_text`}>
        {said.message}
      </Text>
    </View>
  </View>
);

const ONE = 50; // comment of a single line
/**
 * Three lines, 150, or two, 100, on windows lower than 700.
 */
const SPACE = ONE * (windowHeight < 700 ? 2 : 3);
const LONGEST = 150; // a single comment may take this much on low windows, too
const LAST_LINES = 147; // of a longer one: more would cut through a line

type Heights = Partial<Record<number, number>>; // by comment id

/** As many of the newest comments as fit: one more would be cut off. */
function spaceFor(data: readonly LivestreamChatMessage[], heights: Heights) {
  let space = 0;
  for (const { id } of data) {
    // A comment not measured yet counts as a single line until its height arrives.
    const height = heights[id] ?? ONE;
    if (space > 0 && space + height > SPACE) break;
    space += height;
  }
  // Just a first comment can exceed LONGEST, as sums of several stay within SPACE. Comment's isCut
  // uses the same limit, so the two have to change together.
  return space > LONGEST ? LAST_LINES : space;
}

/**
 * The bubble may shrink, so long text wraps beside the avatar and doesn't run off the screen.
 */
const styles = StyleSheet.create({
  chats: { marginBottom: 8 },
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: styling.margin, paddingVertical: 4 },
  cut: { alignItems: 'flex-end' }, // the writer's face beside them
  highlight: { backgroundColor: colors.white + hexAlpha[10] },
  lines: {
    flexShrink: 1,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: radii.panel,
    backgroundColor: GROUND,
  },
  name: { ...textStyles.small, color: colors.white, fontFamily: fonts.lato.bold },
  text: { ...textStyles.text, color: colors.white },
});
