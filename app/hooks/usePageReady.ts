import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

import { afterTransition } from '@/platform/screenTransition';

/**
 * True once the page's transition has ended. Heavy content waits for this, or the animation would
 * stutter.
 */
export function usePageReady() {
  const navigation = use(NavigationContext);
  const [isReady, setReady] = useState(false);
  useEffect(() => afterTransition(navigation, () => setReady(true)), [navigation]);
  return isReady;
}
