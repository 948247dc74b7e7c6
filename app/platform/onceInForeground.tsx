import type { ComponentType } from 'react';

/** Android renders the root component only when the user opens the app. */
export const onceInForeground = (open: () => ComponentType) => open;
