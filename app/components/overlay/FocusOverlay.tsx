import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';

import { WINDOW_REMOVAL } from '@/config/constants';

import { OverlayWindow, type OverlayWindowProps } from './OverlayWindow';

/** Called with `false`, so that a state's setter can be passed. */
export type CloseOverlay = (isVisible: false) => void;

interface FocusOverlayProps extends Omit<OverlayWindowProps, 'isShown'> {
  showOverlay: boolean;
  /**
   * Called when the overlay has closed because its screen lost focus. Without this it is open again
   * when the screen is focused.
   */
  onClose?: CloseOverlay | undefined;
}

/**
 * The base of all pop-ups, sheets and full-screen viewers. It reports taps beside its content and
 * the back button, but never closes itself. An overlay above another one is rendered inside that
 * one's children.
 */
export function FocusOverlay({ showOverlay, onClose, onGone, ...props }: FocusOverlayProps) {
  const navigation = use(NavigationContext);
  const [wasWanted, setWanted] = useState(false);
  const [isCovered, setCovered] = useState(false); // another screen is in front
  if (showOverlay !== wasWanted) {
    setWanted(showOverlay);
    setCovered(showOverlay && navigation?.isFocused() === false);
  }
  const isShown = showOverlay && wasWanted && !isCovered;

  // Stays mounted until its closing animation has ended.
  const [isPresent, setPresent] = useState(isShown);
  if (isShown && !isPresent) setPresent(true);

  const hide = useEffectEvent(() => {
    setCovered(true);
    onClose?.(false);
  });
  useEffect(
    () => (isShown ? navigation?.addListener('blur', () => hide()) : undefined),
    [isShown, navigation]
  );
  useEffect(
    () => (isCovered ? navigation?.addListener('focus', () => setCovered(false)) : undefined),
    [isCovered, navigation]
  );

  if (!isPresent) return null;
  const leave = () => {
    setPresent(false);
    if (onGone) setTimeout(onGone, WINDOW_REMOVAL);
  };
  return <OverlayWindow {...props} isShown={isShown} onClose={onClose} onGone={leave} />;
}
