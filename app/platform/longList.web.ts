import { createElement } from 'react';

import type * as onPhones from './longList';
import { RowBlocks } from './RowBlocks.web';

/** Drawing rows anew costs a browser frames, and it forgets pictures that are out of sight by itself. */
export const screensKept = 1000;

/** A browser measures a hundred blocks much faster than a hundred flexible boxes, at every change. */
export const contentStyle: typeof onPhones.contentStyle = { display: 'block' } as object;

/** It passes over what is out of sight, and remembers how high that was. */
export const rowStyle: typeof onPhones.rowStyle = {
  contentVisibility: 'auto',
  containIntrinsicSize: 'auto 800px',
} as object;

/** Otherwise each would be a layer of its own, and layers cost every frame. */
export const sidewaysStyle: typeof onPhones.sidewaysStyle = { transform: 'none' };

/** Rows stay, once they are made. */
export const lowRows: typeof onPhones.lowRows = {
  disableVirtualization: true,
  strictMode: true, // the way to draw a row stays the same one until it changes
  renderScrollComponent: (props) => createElement(RowBlocks, props),
};
