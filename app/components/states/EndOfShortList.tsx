import { useEffect, useEffectEvent } from 'react';

const TO_SETTLE = 300; // ms that the height of new rows may take to be known

interface EndOfShortListProps {
  isShort: () => boolean;
  goOn: () => void;
}

/**
 * Stands behind the last row, once that is drawn, and has a short list go on. By itself a list tells
 * of its end once for each height, and that may be the same before and after a page is there.
 */
export function EndOfShortList({ isShort, goOn }: EndOfShortListProps) {
  const onDrawn = useEffectEvent(() => {
    if (isShort()) goOn();
  });
  useEffect(() => {
    const timer = setTimeout(() => onDrawn(), TO_SETTLE);
    return () => clearTimeout(timer);
  }, []);
  return null;
}
