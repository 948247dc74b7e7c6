import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { onSystemBack } from '@/platform/systemBack';

/** Takes over the phone's or browser's own way back while the screen is in front. */
export function useSystemBack(goBack: () => void, isActive = true) {
  const isInFront = useIsFocused() && isActive;
  const takeOver = useEffectEvent(() => {
    goBack();
    return true;
  });
  useEffect(() => (isInFront ? onSystemBack(() => takeOver()) : undefined), [isInFront]);
}
