import { useEffect, useEffectEvent } from 'react';

import { useGoBack } from '@/components/header/useGoBack';
import { showFailure } from '@/services/failures';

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
