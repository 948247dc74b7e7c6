/*
 * Draws a stream's comments in an inverted list, so that the first item, the newest, sits at the
 * bottom and older ones follow upwards. The index in the test ids therefore counts from the
 * newest: ls_comment_0_text is the latest comment.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Text } from '@/components/controls/Text';
import type { LivestreamChatMessage } from '@/hooks/api/livestreamChat';
import { colors, fonts, styling, textStyles } from '@/theme';

interface ChatsProps {
  data: LivestreamChatMessage[]; // newest first
  /**
   * The end of an inverted list is its top, so this runs when the viewer scrolls up towards the
   * oldest loaded comment.
   */
  onLoadMore?: () => void;
}

/** What is said about a stream, the newest at the bottom. */
export const Chats = ({ data, onLoadMore }: ChatsProps) => (
  <View style={styles.chats} testID="ls_comment_container">
    <FlatList
      data={data}
      inverted
      keyExtractor={({ id }) => String(id)}
      onEndReached={onLoadMore}
      renderItem={({ item: { message, user }, index }) => (
        <View style={styles.row}>
          <Avatar size={32} source={user?.avatar} />
          <View style={styles.lines}>
            <Text style={styles.name}>{user?.name}</Text>
            <Text style={styles.text} testID={`ls_comment_${index}_text`}>
              {message}
            </Text>
          </View>
        </View>
      )}
      showsVerticalScrollIndicator={false}
      testID="ls_comment_list"
    />
  </View>
);

/**
 * The box grows with its comments up to a height of 150 and scrolls beyond that, which leaves the
 * picture in view.
 */
const styles = StyleSheet.create({
  chats: { maxHeight: 150, marginBottom: 8, paddingHorizontal: styling.margin },
  row: { flexDirection: 'row', gap: 8, paddingVertical: 4 },
  lines: { flex: 1 },
  name: { ...textStyles.small, color: colors.white, fontFamily: fonts.lato.bold },
  text: { ...textStyles.text, color: colors.white },
});
