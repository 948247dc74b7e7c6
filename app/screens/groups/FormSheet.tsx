/*
 * Lays out a titled form in a bottom sheet, with scrolling fields above a fixed send button. The
 * caller owns the fields, the visibility and the sending; the back button and the sheet's own
 * close request both go through the same onClose.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { styling } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

interface FormSheetProps extends Pick<
  ComponentProps<typeof BottomSheet>,
  'isVisible' | 'onClose' | 'onGone'
> {
  title: string;
  /**
   * The button's state comes from the caller too, so validation and the guard against sending
   * twice belong there.
   */
  send: Pick<ComponentProps<typeof Button>, 'title' | 'onPress' | 'disabled' | 'isLoading'>;
  children: ReactNode;
}

/** A small form at the bottom edge. A tap beside it doesn't lose what was written. */
export function FormSheet({ title, send, children, ...sheet }: FormSheetProps) {
  return (
    <BottomSheet {...sheet} onRequestClose={sheet.onClose} staysOpen>
      <HeaderComponent isBack onBack={() => sheet.onClose(false)} title={title} />
      <View style={styles.form}>
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
        <Button {...send} style={styles.send} />
      </View>
    </BottomSheet>
  );
}

/**
 * The form takes at least 40% of the window, 320 of 800, and may shrink when space is short. The
 * button is outside the scrolling part, so long content doesn't carry it out of view.
 */
const styles = StyleSheet.create({
  form: { flexShrink: 1, minHeight: windowHeight * 0.4 },
  content: { gap: styling.gap, padding: styling.margin },
  send: { marginHorizontal: styling.margin, marginBottom: styling.margin },
});
