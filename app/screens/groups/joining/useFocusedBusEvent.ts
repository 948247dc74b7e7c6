import { useIsFocused } from '@react-navigation/native';

import { useBusEvent } from '@/services/eventBus';

/** For forms that several open pages have: only the focused page handles the event. */
export const useFocusedBusEvent: typeof useBusEvent = (name, listener) => {
  const isFocused = useIsFocused();
  useBusEvent(name, (...payload) => {
    if (isFocused) listener(...payload);
  });
};
