import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { colors } from '@/theme';

import { FocusOverlay, type CloseOverlay } from './FocusOverlay';

interface OverlayScreenProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  children: ReactNode; // begins with the header
}

/** A whole screen above the one that it serves, to choose something for it. */
export const OverlayScreen = ({ isVisible, onClose, children }: OverlayScreenProps) => (
  <FocusOverlay
    animationType="slide"
    fullScreen
    onClose={onClose}
    onRequestClose={onClose}
    overlayStyle={styles.screen}
    showOverlay={isVisible}>
    <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
      {children}
    </SafeAreaView>
  </FocusOverlay>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
