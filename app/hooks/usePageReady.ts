import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

import { afterOpening } from '@/platform/screenOpening';

/** Turns true once the page has slid in, the moment for its heavy content. */
export function usePageReady() {
  const navigation = use(NavigationContext);
  const [isReady, setReady] = useState(false);
  useEffect(() => afterOpening(navigation, () => setReady(true)), [navigation]);
  return isReady;
}
