import { Fragment } from 'react';

/** Android needs nothing: what is rendered last lies on top. */
export const AboveScreens = Fragment;
