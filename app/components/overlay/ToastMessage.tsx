/*
 * Draws a single toast and runs its life: fade in, wait, fade out, removal from the toast service.
 * All times are counted from `toast.shownAt` and not from mounting, so a toast that moves to
 * another host keeps its remaining time. A press ends it early and runs the toast's own action.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { useNativeDriver } from '@/platform/animation';
import { removeToast, type Toast, type ToastOptions } from '@/services/toast';
import { colors, fonts, radii, styling } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';

/**
 * `words` colours both the message and the icon, so it has to stand out against `color`. `info`
 * has no icon: such a toast shows text alone unless it brings its own.
 */
const looks: Record<ToastOptions['type'], { color: string; words: string; icon?: IconGlyph }> = {
  success: {
    color: colors.green_11,
    words: colors.black,
    icon: { set: 'material', name: 'check-circle-outline' },
  },
  danger: {
    color: colors.red_17,
    words: colors.white,
    icon: { set: 'material', name: 'highlight-off' },
  },
  warning: {
    color: colors.yellow_9,
    words: colors.black,
    icon: { set: 'material', name: 'error-outline' },
  },
  info: { color: colors.black_4, words: colors.white },
};
const FADE = 150;

/** One toast, floating below the page's header until its time is over. */
export function ToastMessage({ toast }: { toast: Toast }) {
  const insets = useSafeAreaInsets();
  // A toast that was already shown by an overlay, now closed, must not fade in again.
  const [opacity] = useState(() => new Animated.Value(Date.now() - toast.shownAt < FADE ? 0 : 1));
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: FADE, useNativeDriver });
    // For a toast that moved here and starts at 1, this changes nothing on the screen.
    fadeTo(1).start();
    // Shown at 10000 with a duration of 3000, a toast begins to fade at 13150 and is removed at
    // about 13300. If another host takes it over at 11000, its timer gets the 2150 ms that are
    // left.
    const end = toast.shownAt + FADE + toast.duration;
    const timer = setTimeout(
      () => fadeTo(0).start(({ finished }) => finished && removeToast(toast)),
      end - Date.now()
    );
    // Without this, a toast that was pressed or moved to another host would still have a timer
    // running in the old component.
    return () => clearTimeout(timer);
  }, [opacity, toast]);

  const look = looks[toast.type];
  const icon = toast.icon ?? look.icon;
  const press = () => {
    // A press skips the fade-out: the toast goes first, then its action runs, if it has one.
    removeToast(toast);
    toast.onPress?.();
  };
  return (
    <Animated.View style={[styles.position, { top: insets.top + styling.header + 8, opacity }]}>
      <Touchable
        onPress={press}
        role="alert"
        style={[styles.toast, { backgroundColor: look.color }]}
        testID={toast.testID}>
        {icon && <Icon {...icon} color={look.words} size={23} />}
        <View style={styles.message}>
          <Text style={[styles.text, { color: look.words }]}>{toast.message}</Text>
        </View>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  position: {
    position: 'absolute',
    left: styling.margin,
    right: styling.margin,
    alignItems: 'center',
    zIndex: 1,
    pointerEvents: 'box-none', // beside the toast the screen answers
  },
  toast: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    maxWidth: '100%', // a long word without blanks would run out of the screen
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: radii.card,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.18)',
  },
  message: { flexShrink: 1, maxWidth: 415 },
  text: { fontFamily: fonts.lato.semiBold },
});
