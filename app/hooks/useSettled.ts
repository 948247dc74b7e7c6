import { useEffect, useState } from 'react';

/**
 * A value once it has stopped changing for a while, to search for what somebody types. There is none
 * before the first one has settled.
 */
export function useSettled<Value>(value: Value, pause: number /* ms */) {
  const [settled, setSettled] = useState<Value>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), pause);
    return () => clearTimeout(timer);
  }, [value, pause]);
  return settled;
}
