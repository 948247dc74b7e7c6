import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/theme';

import { Anchored, type Side } from './Anchored';
import { FocusOverlay, type CloseOverlay } from './FocusOverlay';
import { useAnchor } from './useAnchor';

interface TooltipProps {
  isVisible: boolean;
  onClose: CloseOverlay;
  content: ReactNode;
  children: ReactNode; // what the bubble points at
  side?: Side;
  /** Rendered above the dimmed screen in place of the children, so that it can be pressed. */
  spotlight?: ReactNode;
  /** A tap elsewhere doesn't close it. */
  staysOpen?: boolean;
  bubbleStyle?: StyleProp<ViewStyle>;
  backdropStyle?: StyleProp<ViewStyle>;
}

/** A bubble that points at its children. The parent opens and closes it. */
export function Tooltip({
  isVisible,
  onClose,
  content,
  children,
  side = 'top',
  spotlight,
  staysOpen = false,
  bubbleStyle,
  backdropStyle,
}: TooltipProps) {
  const { ref, anchor, measure } = useAnchor();
  const measureNow = useEffectEvent(measure);
  useEffect(() => {
    if (isVisible) measureNow();
  }, [isVisible]);
  const close = staysOpen ? undefined : onClose;
  return (
    <>
      <View collapsable={false} ref={ref}>
        {children}
      </View>
      <FocusOverlay
        backdropStyle={[!spotlight && styles.undimmed, backdropStyle]}
        fullScreen
        onBackdropPress={close}
        onClose={onClose}
        onRequestClose={close}
        showOverlay={isVisible && anchor !== undefined}>
        {anchor && (
          <>
            {spotlight !== undefined && (
              <View style={[styles.spotlight, { left: anchor.x, top: anchor.y }]}>{spotlight}</View>
            )}
            <Anchored anchor={anchor} hasArrow side={side} style={[styles.bubble, bubbleStyle]}>
              {content}
            </Anchored>
          </>
        )}
      </FocusOverlay>
    </>
  );
}

const styles = StyleSheet.create({
  undimmed: { backgroundColor: colors.transparent },
  spotlight: { position: 'absolute' },
  bubble: { padding: 16, backgroundColor: colors.black_3 },
});
