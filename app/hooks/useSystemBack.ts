import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { onSystemBack } from '@/platform/systemBack';

/** Handles the phone's or browser's back button while the screen is focused. */
export function useSystemBack(goBack: () => void, isActive = true) {
  const isInFront = useIsFocused() && isActive;
  const takeOver = useEffectEvent(() => {
    goBack();
    return true;
  });
  useEffect(() => (isInFront ? onSystemBack(() => takeOver()) : undefined), [isInFront]);
}
