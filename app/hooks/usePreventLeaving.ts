import { usePreventRemove, useRoute, type NavigationAction } from '@react-navigation/native';

import { WINDOW_REMOVAL } from '@/config/constants';
import { uncoverPage } from '@/routing/navigate';
import { CLOSE_OVERLAYS, eventBus } from '@/services/eventBus';

/**
 * Prevents leaving a screen, by whatever way, and asks instead. The screen comes to the front
 * first: other screens or overlays may cover the question.
 */
export function usePreventLeaving(isPrevented: boolean, ask: (way: NavigationAction) => void) {
  const { key } = useRoute();
  usePreventRemove(isPrevented, ({ data }) => {
    eventBus.emit(CLOSE_OVERLAYS);
    uncoverPage(key);
    // Overlays that close with their pages come first: the pages go with the next render, however
    // long a slow phone takes for it.
    setTimeout(() => setTimeout(() => ask(data.action), WINDOW_REMOVAL));
  });
}
