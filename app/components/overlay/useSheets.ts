import { useState } from 'react';

/**
 * Sheets of which one is open at a time. Until the first one is, none of them needs to be drawn:
 * lists hold many.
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
