import { useEffect, useState } from 'react';

/**
 * The value, debounced: it follows once nothing has changed for `delay`, for instance to search
 * while the user types. Undefined until then.
 */
export function useDebouncedValue<Value>(value: Value, delay: number /* ms */) {
  const [debounced, setDebounced] = useState<Value>();
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return debounced;
}
