import { useEffect, useEffectEvent } from 'react';

import { showFailure } from '@/services/failures';

import { useGoBack } from './useGoBack';

/** For the page of one record: without the record the user is told why and led back. */
export function useLeaveWhenMissing(isMissing: boolean, message: string) {
  const goBack = useGoBack();
  const leave = useEffectEvent(() => {
    showFailure(message);
    goBack();
  });
  useEffect(() => {
    if (isMissing) leave();
  }, [isMissing]);
}
