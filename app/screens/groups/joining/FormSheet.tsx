import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { styling } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

interface FormSheetProps {
  form: {
    isVisible: boolean;
    hide: () => void;
    onSubmit: () => unknown;
    isSubmitDisabled: boolean;
    isSubmitting: boolean;
  };
  title: string;
  send: string;
  onGone?: () => void;
  children: ReactNode;
}

/** A small form in a bottom sheet. A tap beside it doesn't close it, so no text gets lost. */
export function FormSheet({ form, title, send, onGone, children }: FormSheetProps) {
  const page = useRef<ScrollView>(null);
  return (
    <BottomSheet
      isVisible={form.isVisible}
      onClose={form.hide}
      onRequestClose={form.hide}
      staysOpen
      {...(onGone && { onGone })}>
      <HeaderComponent isBack onBack={form.hide} title={title} />
      <View style={styles.form}>
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          onLayout={() => page.current?.scrollToEnd()} // to the field, above a keyboard
          ref={page}>
          {children}
        </ScrollView>
        <Button
          disabled={form.isSubmitDisabled}
          isLoading={form.isSubmitting}
          onPress={() => void form.onSubmit()}
          style={styles.send}
          title={send}
        />
      </View>
    </BottomSheet>
  );
}

const BUTTON = 48; // at least

const styles = StyleSheet.create({
  form: { flexShrink: 1 },
  content: {
    // With the button it takes 40 % of the window. Above a keyboard there may be less, so it scrolls.
    minHeight: windowHeight * 0.4 - BUTTON - styling.margin,
    justifyContent: 'center',
    gap: styling.gap,
    padding: styling.margin,
  },
  send: { marginHorizontal: styling.margin, marginBottom: styling.margin },
});
