import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { showFailure } from '@/services/failures';

import { useGoBack } from './useGoBack';

/**
 * Closes the page of a record that doesn't exist, with a message. If another page covers it, it
 * waits until it is focused.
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
