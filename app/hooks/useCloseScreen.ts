import { useRoute } from '@react-navigation/native';

import { closePage } from '@/routing/navigate';

/** Closes this screen, also while others cover it. Those stay open. */
export function useCloseScreen() {
  const { key } = useRoute();
  return () => closePage(key);
}
