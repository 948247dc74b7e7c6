import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useHeldScreen } from './useHeldScreen';

/**
 * Holds a page with something to lose, whichever way it is left: by its own back arrow, a swipe, or a
 * notification that leads elsewhere. The way goes on once the user has agreed.
 */
export function useLeaveQuestion(hasSomethingToLose: boolean) {
  const navigation = useNavigation();
  const [held, setHeld] = useState<NavigationAction>();
  const [leave, setLeave] = useState<() => void>();
  useHeldScreen(hasSomethingToLose && !leave, setHeld);
  useEffect(() => leave?.(), [leave]); // nothing holds the page any more
  return {
    isAsking: held !== undefined && !leave,
    stay: () => setHeld(undefined),
    /** By itself the way that was held. */
    leave: (way = () => held && navigation.dispatch(held)) => setLeave(() => way),
  };
}
