import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { showFailure } from '@/services/failures';

import { useGoBack } from './useGoBack';

/**
 * For the page of one record: without the record the user is told why and led back. Below another page
 * it waits until the user comes back to it.
 */
export function useLeaveWhenMissing(isMissing: boolean, message: string) {
  const goBack = useGoBack();
  const leave = useEffectEvent(() => {
    showFailure(message);
    goBack();
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isMissing && isFocused) leave();
  }, [isMissing, isFocused]);
}
