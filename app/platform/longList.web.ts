import type * as onPhones from './longList';

/** Drawing rows anew costs a browser frames, and it forgets pictures that are out of sight by itself. */
export const screensKept = 1000;

/** It passes over what is out of sight, and remembers how high that was. */
export const rowStyle: typeof onPhones.rowStyle = {
  contentVisibility: 'auto',
  containIntrinsicSize: 'auto 800px',
} as object;
