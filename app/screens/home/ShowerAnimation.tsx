/*
 * Plays a remotely configured animation over the home tab. The address is read from the remote
 * config, the file is downloaded once per address, and a timer shows it shortly after the tab
 * comes into view. A missing setting, a failed download or a file of the wrong shape ends in
 * undefined, and then nothing is drawn.
 */
import { useIsFocused } from '@react-navigation/native';
import { Suspense, useEffect, useState } from 'react';
import { AppState, StyleSheet, useWindowDimensions } from 'react-native';

import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { contentLanguage } from '@/models/http';
import type { AnimationFile } from '@/platform/VectorAnimation';
import { getRemoteValue, remoteConfigKeys } from '@/services/remoteConfig';
import { lazyWithPreload } from '@/utils/lazyWithPreload';

/**
 * Loads the player's code separately, so it costs nothing when no animation is shown.
 */
const VectorAnimation = lazyWithPreload(
  async () => (await import('@/platform/VectorAnimation')).VectorAnimation
);

const BEFORE_START = 500; // ms

/** The address of the animation for the content's language, if one is enabled. */
function readAddress(): string | undefined {
  // Invalid JSON throws in `parse`, and a language without an entry throws when undefined is
  // destructured; both end in the catch.
  try {
    const { is_visible, anim_url } = JSON.parse(getRemoteValue(remoteConfigKeys.homeShower))[
      contentLanguage()
    ];
    return is_visible === true ? anim_url : undefined;
  } catch {
    return undefined; // not set, or invalid
  }
}

async function download(address: string): Promise<AnimationFile | undefined> {
  try {
    const type = 'application/json';
    const reply = await fetch(address, { headers: { Accept: type, 'Content-Type': type } });
    const animation = reply.ok ? await reply.json() : undefined;
    // A valid JSON reply can still be something else, so the `layers` array is required.
    return Array.isArray(animation?.layers) ? animation : undefined;
  } catch {
    return undefined;
  }
}

/** A short animation over the whole screen, each time the home tab is focused. */
export function ShowerAnimation({ isHome }: { isHome: boolean }) {
  // Passed as an initializer, so the config is read once per mount.
  const [address] = useState(readAddress);
  const [animation, setAnimation] = useState<AnimationFile>();
  const [isShown, setShown] = useState(false);
  const { width, height } = useWindowDimensions();

  useEffect(() => {
    if (address) void download(address).then(setAnimation);
  }, [address]);

  const isInView = useIsFocused() && isHome;
  useEffect(() => {
    if (!isInView || !animation) return undefined;
    const timer = setTimeout(() => setShown(true), BEFORE_START);
    // Leaving the tab within the 500 ms cancels the start; leaving later hides the animation, so
    // the next visit begins anew.
    return () => {
      clearTimeout(timer);
      setShown(false);
    };
  }, [isInView, animation]);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // It doesn't resume on return to the app, but waits for the next focus.
      if (state !== 'active') setShown(false);
    });
    return () => subscription.remove();
  }, []);

  return isShown && animation ? (
    // Without these two, the tabs would wait until the animation's code has loaded, and crash with
    // it.
    <ErrorBoundary record={animation}>
      <Suspense fallback={null}>
        <VectorAnimation
          data={animation}
          onEnd={() => setShown(false)}
          style={[styles.layer, { width, height }]}
        />
      </Suspense>
    </ErrorBoundary>
  ) : null;
}

/**
 * Taps pass through the layer to the page below.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
