import { isEnabled, setUpdateRequestHeadersOverride } from 'expo-updates';

import { codepushKey } from '@/config/addresses';

/**
 * The platform asks for newer code at every start and runs it from the next start on. It only has to
 * know whose updates to ask for, which is not the same on Android and iOS.
 */
export function followUpdates() {
  if (isEnabled && codepushKey) {
    setUpdateRequestHeadersOverride({ 'expo-channel-name': codepushKey });
  }
}
