import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { usePreventLeaving } from './usePreventLeaving';

/**
 * Asks before a screen with unsaved input is left: by its back arrow, by a swipe, or by a
 * notification that opens another screen. If the user agrees, the prevented navigation goes on.
 */
export function useConfirmLeaving(hasSomethingToLose: boolean) {
  const navigation = useNavigation();
  const [prevented, setPrevented] = useState<NavigationAction>();
  const [leave, setLeave] = useState<() => void>();
  usePreventLeaving(hasSomethingToLose && !leave, setPrevented);
  useEffect(() => leave?.(), [leave]); // after the render that no longer prevents leaving
  return {
    isAsking: prevented !== undefined && !leave,
    stay: () => setPrevented(undefined),
    /** Without an argument it repeats the prevented navigation. */
    leave: (way = () => prevented && navigation.dispatch(prevented)) => setLeave(() => way),
  };
}
