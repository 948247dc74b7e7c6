import { useEffect, useState } from 'react';

const TO_BEGIN = 300; // ms until the refetch must have begun

/** Pull to refresh. The spinner only shows after a pull: on an iPhone it moves the page. */
export function usePullToRefresh(
  { isRefetching }: { isRefetching: boolean },
  onRefresh: (() => void) | null | undefined
) {
  const [isPulled, setPulled] = useState(false);
  useEffect(() => {
    if (!isPulled || isRefetching) return undefined;
    const timer = setTimeout(() => setPulled(false), TO_BEGIN);
    return () => clearTimeout(timer);
  }, [isPulled, isRefetching]);
  if (!onRefresh) return undefined;
  return {
    refreshing: isPulled,
    onRefresh() {
      setPulled(true);
      onRefresh();
    },
  };
}
