import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';

import { WINDOW_REMOVAL } from '@/config/constants';

import { OverlayWindow, type OverlayWindowProps } from './OverlayWindow';

/** Given `false`, so that a toggle can stand here and is set, never flipped. */
export type CloseOverlay = (isVisible: false) => void;

interface FocusOverlayProps extends Omit<OverlayWindowProps, 'isShown'> {
  showOverlay: boolean;
  /**
   * The overlay has hidden itself because its screen lost focus. Without this it is there again when the
   * screen is, as one is that was opened while another screen lay over its own.
   */
  onClose?: CloseOverlay | undefined;
}

/**
 * What every pop-up, sheet and full-screen viewer stands on. It reports a tap beside its content and
 * the system's back action; closing is its holder's business. One that opens above another is
 * rendered inside that one's children.
 */
export function FocusOverlay({ showOverlay, onClose, onGone, ...props }: FocusOverlayProps) {
  const navigation = use(NavigationContext);
  const [wasWanted, setWanted] = useState(false);
  const [isCovered, setCovered] = useState(false); // by another screen
  if (showOverlay !== wasWanted) {
    setWanted(showOverlay);
    setCovered(showOverlay && navigation?.isFocused() === false);
  }
  const isShown = showOverlay && wasWanted && !isCovered;

  const [isPresent, setPresent] = useState(isShown); // stays until its closing animation has ended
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
