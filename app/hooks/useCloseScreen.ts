import { useRoute } from '@react-navigation/native';

import { closePage } from '@/routing/navigate';

/** Closes the screen that asks, also while others cover it: those stay. */
export function useCloseScreen() {
  const { key } = useRoute();
  return () => closePage(key);
}
