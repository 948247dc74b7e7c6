import {
  useNavigation,
  usePreventRemove,
  useRoute,
  type NavigationAction,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { go } from '@/routing/navigate';
import type { RouteName } from '@/routing/routes';
import { CLOSE_OVERLAYS, eventBus } from '@/services/eventBus';

/**
 * Holds a page with something to lose, whichever way it is left: by its own back arrow, a swipe, or a
 * notification that leads elsewhere. The way goes on once the user has agreed.
 */
export function useLeaveQuestion(hasSomethingToLose: boolean) {
  const navigation = useNavigation();
  const { name } = useRoute();
  const [held, setHeld] = useState<NavigationAction>();
  const [leave, setLeave] = useState<() => void>();
  usePreventRemove(hasSomethingToLose && !leave, ({ data }) => {
    eventBus.emit(CLOSE_OVERLAYS);
    go(name as RouteName); // other pages may cover the question
    setHeld(data.action);
  });
  useEffect(() => leave?.(), [leave]); // nothing holds the page any more
  return {
    isAsking: held !== undefined && !leave,
    stay: () => setHeld(undefined),
    /** By itself the way that was held. */
    leave: (way = () => held && navigation.dispatch(held)) => setLeave(() => way),
  };
}
