import { createElement } from 'react';

import type * as onPhones from './longList';
import { RowBlocks } from './RowBlocks.web';

/** Mounting rows again costs a browser frames, and it frees pictures out of view by itself. */
export const screensKept = 1000;

export const heldPlace: typeof onPhones.heldPlace = null;

/** A browser lays out a hundred blocks much faster than a hundred flex items. */
export const contentStyle: typeof onPhones.contentStyle = { display: 'block' } as object;

/** The browser skips rows that are out of view and remembers their height. */
export const rowStyle: typeof onPhones.rowStyle = {
  contentVisibility: 'auto',
  containIntrinsicSize: 'auto 800px',
} as object;

/** Otherwise each row would be a compositing layer, which costs every frame. */
export const sidewaysStyle: typeof onPhones.sidewaysStyle = { transform: 'none' };

/** Rows stay mounted. */
export const lowRows: typeof onPhones.lowRows = {
  disableVirtualization: true,
  strictMode: true, // keeps `renderItem` the same function: a new one would render all rows again
  renderScrollComponent: (props) => createElement(RowBlocks, props),
};
