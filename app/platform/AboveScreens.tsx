import { Fragment } from 'react';

/** Content that no screen may cover; drawn last, it lies on top already. */
export const AboveScreens = Fragment;
