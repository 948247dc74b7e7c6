/*
 * Arranges the slots of a stream's controls from top to bottom over the shade: header, middle, a
 * thin strip, footer. The middle takes the height that the others leave. A tap on the strip closes
 * the keyboard, and it is kept from screen readers and the tab order because it has nothing to
 * announce.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { AboveKeyboard, dismissKeyboard } from '@/platform/keyboard';

import { StreamShade } from './StreamShade';

interface StreamOverlayProps {
  header: ReactNode;
  children: ReactNode; // between header and footer
  footer: ReactNode; // comments, products, and the row to write in
  /**
   * Left out, it falls back to the default height of `StreamShade`.
   */
  shade?: ComponentProps<typeof StreamShade>['height'];
}

/** The layout over the video of all streams. */
export const StreamOverlay = ({ header, children, footer, shade }: StreamOverlayProps) => (
  <View style={StyleSheet.absoluteFill}>
    <StreamShade height={shade} />
    <SafeAreaView style={styles.page}>
      <AboveKeyboard style={styles.page}>
        {header}
        <View style={styles.page}>{children}</View>
        <Pressable
          accessible={false}
          onPress={dismissKeyboard}
          style={styles.strip}
          tabIndex={-1}
        />
        {footer}
      </AboveKeyboard>
    </SafeAreaView>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 }, strip: { height: 20 } });
