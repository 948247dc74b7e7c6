import type { PropsWithChildren } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** Content that no screen may cover; screens shown as modals would, so it gets a window of its own. */
export const AboveScreens = ({ children }: PropsWithChildren) => (
  // Otherwise a screen reader finds nothing but what is in it.
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
    {children}
  </FullWindowOverlay>
);
