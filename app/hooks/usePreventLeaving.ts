import { usePreventRemove, useRoute, type NavigationAction } from '@react-navigation/native';

import { WINDOW_REMOVAL } from '@/config/constants';
import { uncoverPage } from '@/routing/navigate';
import { CLOSE_OVERLAYS, eventBus } from '@/services/eventBus';

/** Keeps a screen open while it is held, whatever leads away, and has it ask in sight: others may cover it. */
export function usePreventLeaving(isPrevented: boolean, ask: (way: NavigationAction) => void) {
  const { key } = useRoute();
  usePreventRemove(isPrevented, ({ data }) => {
    eventBus.emit(CLOSE_OVERLAYS);
    uncoverPage(key);
    setTimeout(() => ask(data.action), WINDOW_REMOVAL); // for overlays that go with their pages
  });
}
