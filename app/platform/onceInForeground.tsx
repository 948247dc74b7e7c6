import type { ComponentType } from 'react';

/** The root component for when somebody comes in, which is when the system asks for it. */
export const onceInForeground = (open: () => ComponentType) => open;
