import type { ComponentType } from 'react';

/** The root component for when somebody comes in, which is when the system asks for it. */
export const onceInFront = (open: () => ComponentType) => open;
