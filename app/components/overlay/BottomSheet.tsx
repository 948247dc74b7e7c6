import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { OnDark } from '@/components/controls/Button';
import { dismissKeyboard, useKeyboardOffset } from '@/platform/keyboard';
import { colors, radii } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

import { FocusOverlay, type CloseOverlay } from './FocusOverlay';

interface BottomSheetProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  children: ReactNode;
  isDark?: boolean;
  staysOpen?: boolean; // a tap above it doesn't close it, so that no text is lost
  onRequestClose?: CloseOverlay; // without it the system's back action does nothing
  onGone?: () => void;
  testID?: string | undefined;
}

/**
 * A panel that slides in from the bottom. A tap above it closes the keyboard first, then the sheet.
 */
export function BottomSheet({
  isVisible,
  onClose,
  children,
  isDark = false,
  staysOpen = false,
  ...props
}: BottomSheetProps) {
  return (
    <FocusOverlay
      {...props}
      animationType="slide"
      onBackdropPress={() => {
        if (!dismissKeyboard() && !staysOpen) onClose(false);
      }}
      onClose={onClose}
      overlayStyle={[styles.panel, isDark && styles.dark]}
      placement="bottom"
      showOverlay={isVisible}>
      <OnDark value={isDark}>
        <AboveHomeIndicator>{children}</AboveHomeIndicator>
      </OnDark>
    </FocusOverlay>
  );
}

function AboveHomeIndicator({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const isKeyboardShown = useKeyboardOffset() > 0; // it covers the indicator
  return (
    <View style={[styles.content, { paddingBottom: isKeyboardShown ? 0 : insets.bottom }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    maxHeight: windowHeight * 0.85,
    borderTopLeftRadius: radii.panel,
    borderTopRightRadius: radii.panel,
    overflow: 'hidden',
  },
  dark: { backgroundColor: colors.black_3 },
  content: { flexShrink: 1 },
});
