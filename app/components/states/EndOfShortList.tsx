import { useEffect, useEffectEvent } from 'react';

const TO_SETTLE = 300; // ms until new rows have their height

interface EndOfShortListProps {
  goOn: () => void;
}

/**
 * Comes after the last row, and loads the next page of a short list. A FlatList calls
 * `onEndReached` once for each content height, and that may not change when a page arrives.
 */
export function EndOfShortList({ goOn }: EndOfShortListProps) {
  const onRendered = useEffectEvent(goOn);
  useEffect(() => {
    const timer = setTimeout(() => onRendered(), TO_SETTLE);
    return () => clearTimeout(timer);
  }, []);
  return null;
}
