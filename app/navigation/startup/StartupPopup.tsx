/*
 * Lays out the common look of a start-up pop-up: picture, heading, optional message, then the
 * caller's own controls. It keeps no state. The caller decides on visibility, and the handlers and
 * `testID` pass straight through to the overlay.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type DimensionValue, type ImageRequireSource } from 'react-native';

import { Text } from '@/components/controls/Text';
import { FocusOverlay } from '@/components/overlay/FocusOverlay';
import { colors, radii, textStyles } from '@/theme';

interface StartupPopupProps {
  isVisible: boolean;
  picture: ImageRequireSource;
  title: string;
  /**
   * Only undefined leaves the message out. An empty string still renders a line with its margin.
   */
  message?: string;
  /**
   * The card's `maxWidth` caps it: 85% of 360 is 306, but 85% of 600 would be 510 and becomes 400.
   */
  width?: DimensionValue;
  /** A tap beside it and the system's back action; without these they do nothing. */
  onBackdropPress?: () => void;
  onRequestClose?: () => void;
  children: ReactNode;
  testID: string;
}

/** A card with an illustration, a few words and whatever the user can do about them. */
export function StartupPopup({
  isVisible,
  picture,
  title,
  message,
  width = '85%',
  children,
  ...props
}: StartupPopupProps) {
  // The content scrolls, so a long message can't push the buttons out of reach on a low screen.
  return (
    <FocusOverlay {...props} overlayStyle={[styles.card, { width }]} showOverlay={isVisible}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled">
        <Image contentFit="contain" source={picture} style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {message !== undefined && <Text style={styles.message}>{message}</Text>}
        {children}
      </ScrollView>
    </FocusOverlay>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 400, borderRadius: radii.panel },
  content: { padding: 20 },
  picture: { height: 123 },
  title: {
    marginTop: 16,
    ...textStyles.title,
    textAlign: 'center',
  },
  message: { ...textStyles.text, marginTop: 8, color: colors.gray_2, textAlign: 'center' },
});
