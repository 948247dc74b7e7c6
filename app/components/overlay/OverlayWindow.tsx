/*
 * Puts content into a transparent `Modal` and animates it in and out. A single value, `progress`,
 * runs between 0 and 1 and drives the backdrop's opacity together with the content's entrance. One
 * effect waits until the window is open, plays the animation that fits `isShown`, and reports the
 * end of a closing through `onGone`. The parent must keep the component mounted until then, or the
 * closing would be cut off. Taps beside the content and the back action are only reported; the
 * parent answers by changing `isShown`.
 */
import { Suspense, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Modal,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PageLoader } from '@/components/states/PageLoader';
import { useLayout } from '@/hooks/useLayout';
import { useNativeDriver } from '@/platform/animation';
import { GestureRoot } from '@/platform/GestureRoot';
import { AboveKeyboard } from '@/platform/keyboard';
import { CLOSE_OVERLAYS, useBusEvent } from '@/services/eventBus';
import { colors, hexAlpha, radii } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

import { startClosing, useCanOpen } from './closingOverlays';
import type { CloseOverlay } from './FocusOverlay';
import { ToastHost } from './ToastHost';

export interface OverlayWindowProps {
  isShown: boolean;
  children: ReactNode;
  placement?: 'center' | 'bottom';
  fullScreen?: boolean;
  animationType?: 'fade' | 'slide' | 'none';
  overlayStyle?: StyleProp<ViewStyle>;
  backdropStyle?: StyleProp<ViewStyle>;
  onBackdropPress?: CloseOverlay | undefined;
  onClose?: CloseOverlay | undefined; // another overlay or question needs the space
  onRequestClose?: CloseOverlay | undefined; // the system's back action, Escape in a browser
  /** Called when the closing animation has ended, and another overlay may open. */
  onGone?: (() => void) | undefined;
  testID?: string | undefined;
}

/**
 * The window above the screen. It dims the screen, stays clear of the keyboard, and shows toasts.
 */
export function OverlayWindow({
  isShown,
  children,
  placement = 'center',
  fullScreen = false,
  animationType = 'fade',
  overlayStyle,
  backdropStyle,
  onBackdropPress,
  onClose,
  onRequestClose,
  onGone,
  testID,
}: OverlayWindowProps) {
  const insets = useSafeAreaInsets();
  useBusEvent(CLOSE_OVERLAYS, () => onClose?.(false));
  const mayOpen = useCanOpen();
  const [isOpen, setOpen] = useState(false);
  // Set during rendering, so that React renders again at once with the window open. It is never
  // set back: when `mayOpen` turns false later, an open window stays.
  if (!isOpen && mayOpen) setOpen(true);

  const [progress] = useState(() => new Animated.Value(0));
  // Stays true after the first complete entrance. The shield at the end therefore checks `isShown`
  // as well, to be back during the closing.
  const [hasEntered, setEntered] = useState(false);
  // Calls the latest `onGone` without making it a dependency of the effect. `FocusOverlay` passes
  // a new function at each render, which would otherwise restart the animation.
  const tellGone = useEffectEvent(() => onGone?.());
  useEffect(() => {
    if (!isOpen) {
      if (!isShown) tellGone(); // closed before it had opened
      return undefined;
    }
    // The closing is announced here and released in the cleanup, so the release also happens when
    // the window is shown again or unmounted before the animation has ended.
    const release = isShown ? undefined : startClosing();
    const animation = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: animationType === 'none' ? 0 : isShown ? 260 : 180,
      easing: isShown ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver,
    });
    // `stop()` in the cleanup ends up here too, with `finished` false. Without this check, showing
    // the window again during its closing would still report it as gone. `progress` keeps its
    // value, so the new animation goes on from where the old one stopped.
    animation.start(({ finished }) => {
      if (!finished) return;
      if (isShown) setEntered(true);
      else tellGone();
    });
    return () => {
      animation.stop();
      release?.();
    };
  }, [isOpen, isShown, animationType, progress]);

  const { layout, onLayout } = useLayout();
  if (!isOpen) return null;

  // Only a popup keeps clear of the lower edge and has rounded corners. A sheet at the bottom has
  // to touch that edge, so it gets just the padding at the top.
  const isPopup = !fullScreen && placement === 'center';
  // Sliding covers the content's own height: at 300 high it is moved down by 300 at progress 0, by
  // 150 at 0.5 and by 0 at 1. Before the first layout, the window's height stands in for it.
  const entrance = {
    none: {},
    fade: {
      opacity: progress,
      // With a transform, browsers would dim a translucent screen twice.
      transform: fullScreen
        ? undefined
        : [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.95, 1] }) }],
    },
    slide: {
      transform: [
        {
          translateY: progress.interpolate({
            inputRange: [0, 1],
            outputRange: [layout?.height ?? windowHeight, 0],
          }),
        },
      ],
    },
  }[animationType];
  // Later siblings lie on top: the backdrop, the area that catches taps beside the content, the
  // content, and finally the shield. The `box-none` views around the content let touches on empty
  // space fall through to that area.
  return (
    <Modal
      navigationBarTranslucent
      onRequestClose={() => onRequestClose?.(false)}
      statusBarTranslucent
      transparent>
      <GestureRoot onAccessibilityEscape={() => onRequestClose?.(false)} style={styles.fill}>
        {/* First: overlays among the children have hosts, too, and the last one shows toasts. */}
        <ToastHost />
        <Animated.View style={[styles.backdrop, backdropStyle, { opacity: progress }]} />
        <Pressable
          accessible={false}
          onPress={() => onBackdropPress?.(false)}
          style={styles.beside}
          tabIndex={-1}
        />
        <AboveKeyboard style={styles.fill}>
          <View
            pointerEvents="box-none"
            style={[
              styles.fill,
              !fullScreen && { paddingTop: insets.top + 12 },
              isPopup && { paddingBottom: insets.bottom + 12 },
              !fullScreen && styles[placement],
            ]}>
            <Animated.View
              onLayout={onLayout}
              pointerEvents={fullScreen ? 'box-none' : 'auto'}
              style={[
                fullScreen ? styles.fill : styles.box,
                isPopup && styles.popup,
                overlayStyle,
                entrance,
              ]}
              testID={testID}>
              <Suspense fallback={<PageLoader />}>{children}</Suspense>
            </Animated.View>
          </View>
        </AboveKeyboard>
        {!(isShown && hasEntered) && <View style={styles.shield} />}
      </GestureRoot>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Browsers focus this first, and would show an outline around the window.
  beside: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  shield: StyleSheet.absoluteFill, // catches a second tap that was meant for what was there before
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.black + hexAlpha[45] },
  center: { alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  box: { flexShrink: 1, backgroundColor: colors.white },
  popup: { maxWidth: 400, borderRadius: radii.panel },
});
