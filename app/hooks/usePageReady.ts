import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

import { afterTransition } from '@/platform/screenTransition';

/** Turns true once the page has slid in, the moment for its heavy content. */
export function usePageReady() {
  const navigation = use(NavigationContext);
  const [isReady, setReady] = useState(false);
  useEffect(() => afterTransition(navigation, () => setReady(true)), [navigation]);
  return isReady;
}
