import { isEnabled, setUpdateRequestHeadersOverride } from 'expo-updates';

import { codepushKey } from '@/config/addresses';

/** For browsers: a phone has all code with it. */
export function openNewVersion() {}

/**
 * The platform checks for over-the-air updates at every start and runs them from the next start on.
 * It needs the deployment key, which differs between Android and iOS.
 */
export function followUpdates() {
  if (isEnabled && codepushKey) {
    setUpdateRequestHeadersOverride({ 'expo-channel-name': codepushKey });
  }
}
