import { useEffect, useState } from 'react';

/**
 * A value once it has stopped changing for a while, to search for what somebody types. There is none
 * before the first one has settled.
 */
export function useDebouncedValue<Value>(value: Value, delay: number /* ms */) {
  const [debounced, setDebounced] = useState<Value>();
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return debounced;
}
