import { useState } from 'react';

/**
 * Several sheets of which one is open at a time. None is rendered before the first one opens,
 * because lists have many of these.
 */
export function useSheets<Name extends string>() {
  const [current, setCurrent] = useState<Name | 'none'>();
  return {
    isUsed: current !== undefined,
    open: (name: Name) => setCurrent(name),
    /** What tells a sheet whether it is open. */
    on: (name: Name) => ({
      isVisible: current === name,
      onClose: () => setCurrent((now) => (now === name ? 'none' : now)),
    }),
  };
}
