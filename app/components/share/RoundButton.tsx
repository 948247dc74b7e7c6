/*
 * Stacks the given children above a centred label and makes the whole a single press target;
 * ShareOverlay uses it for apps and ShareRooms for chat rooms, so both rows line up alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { colors } from '@/theme';

interface RoundButtonProps {
  children: ReactNode; // the round picture
  label: string;
  /**
   * Affects the label alone; the children have to bring colours that suit the background.
   */
  isDark: boolean;
  onPress: () => void;
  testID?: string;
}

/** A round picture above its name, one of several in a row. */
export function RoundButton({ children, label, isDark, ...props }: RoundButtonProps) {
  return (
    <Touchable {...props} style={styles.button}>
      {children}
      <Text numberOfLines={2} style={[styles.label, isDark && styles.light]}>
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The fixed width keeps the columns even whatever the names are. A label has at most two lines of
 * 15, so 30 in height.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 6, width: 66, paddingVertical: 8 },
  label: { width: 62, fontSize: 12, lineHeight: 15, textAlign: 'center' },
  light: { color: colors.white },
});
