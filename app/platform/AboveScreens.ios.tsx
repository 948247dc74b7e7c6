import type { PropsWithChildren } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** Renders its content in a window of its own: modal screens would cover it otherwise. */
export const AboveScreens = ({ children }: PropsWithChildren) => (
  // Otherwise a screen reader finds only what is in this window.
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
    {children}
  </FullWindowOverlay>
);
