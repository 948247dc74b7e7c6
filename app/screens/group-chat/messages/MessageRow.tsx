import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { readableCaption, type RoomMessage } from '@/models/messages';
import type { Role } from '@/models/records';
import { colors, radii, textStyles } from '@/theme';

export interface MessageRowProps {
  chat: RoomMessage;
  roomId: string;
  time: string;
  myMessage: boolean;
  isContinue: boolean; // follows one of the same sender: no name, no tail
  memberRole?: Role | undefined; // the viewer's, in this room
}

/** One message, as a bubble. */
export function MessageRow({ chat, time, myMessage }: MessageRowProps) {
  return (
    <View style={[styles.bubble, myMessage && styles.own]}>
      <Text style={textStyles.reading}>{readableCaption(chat.contents[0])}</Text>
      <Text style={styles.time}>{time}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '70%',
    padding: 8,
    borderRadius: radii.panel,
    backgroundColor: colors.white,
  },
  own: { alignSelf: 'flex-end', backgroundColor: colors.red_9 },
  time: { ...textStyles.small, color: colors.gray_11 },
});
