import { useEffect, useState } from 'react';

const TO_BEGIN = 300; // ms that reading may take to begin

/**
 * Lets a list be pulled down to be read again. Its spinner shows to those who have pulled only: on an
 * iPhone it moves the page.
 */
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
