import { usePreventRemove, useRoute, type NavigationAction } from '@react-navigation/native';

import { go } from '@/routing/navigate';
import type { RouteName, RouteParams } from '@/routing/routes';
import { CLOSE_OVERLAYS, eventBus } from '@/services/eventBus';

/** Keeps a screen open while it is held, whatever leads away, and has it ask in sight: others may cover it. */
export function useHeldScreen(isHeld: boolean, ask: (way: NavigationAction) => void) {
  const { name, params } = useRoute();
  usePreventRemove(isHeld, ({ data }) => {
    eventBus.emit(CLOSE_OVERLAYS);
    go(name as RouteName, params as RouteParams[RouteName]);
    ask(data.action);
  });
}
