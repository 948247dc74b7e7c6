/*
 * Draws the rooms that pass takesPart as a horizontal row of round buttons and reports the id of
 * the one pressed; sending and closing are left to the parent.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Picture } from '@/components/controls/Picture';
import { takesPart, useRoomsFetch } from '@/hooks/api/chat/rooms';
import { colors } from '@/theme';

import { RoundButton } from './RoundButton';

interface ShareRoomsProps {
  isDark: boolean;
  onSelect: (roomId: string) => void;
}

/** The user's chat rooms side by side, to share something into one of them. */
export function ShareRooms({ isDark, onSelect }: ShareRoomsProps) {
  const { data: rooms, isLoading } = useRoomsFetch();
  // A RoundButton here is 8 + 52 + 6 + 15 + 8 = 89 high with a one-line name and 104 with two
  // lines, so the height of 100 reserves roughly the space that the loaded row will need. Once
  // loading ends, the content sets the height.
  return (
    <ScrollView
      contentContainerStyle={styles.row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.rooms, isLoading && styles.loading]}>
      {rooms.filter(takesPart).map(({ id, title, picture }) => (
        <RoundButton isDark={isDark} key={id} label={title} onPress={() => onSelect(id)}>
          <Picture
            placeholder={{ set: 'material', name: 'groups' }}
            source={picture}
            style={styles.picture}
          />
        </RoundButton>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  rooms: { flexGrow: 0 },
  loading: { height: 100 }, // otherwise the buttons below would move under the finger
  picture: { width: 52, height: 52, borderRadius: 26, backgroundColor: colors.white_4 },
  row: { paddingHorizontal: 12 },
});
