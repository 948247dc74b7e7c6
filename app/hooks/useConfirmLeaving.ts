import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { usePreventLeaving } from './usePreventLeaving';

/**
 * Holds a page with something to lose, whichever way it is left: by its own back arrow, a swipe, or a
 * notification that leads elsewhere. The way goes on once the user has agreed.
 */
export function useConfirmLeaving(hasSomethingToLose: boolean) {
  const navigation = useNavigation();
  const [prevented, setPrevented] = useState<NavigationAction>();
  const [leave, setLeave] = useState<() => void>();
  usePreventLeaving(hasSomethingToLose && !leave, setPrevented);
  useEffect(() => leave?.(), [leave]); // nothing holds the page any more
  return {
    isAsking: prevented !== undefined && !leave,
    stay: () => setPrevented(undefined),
    /** By itself the way that was held. */
    leave: (way = () => prevented && navigation.dispatch(prevented)) => setLeave(() => way),
  };
}
