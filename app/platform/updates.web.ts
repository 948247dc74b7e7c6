import type * as onPhones from './updates';

/** A page is up to date when it opens. */
export const followUpdates: typeof onPhones.followUpdates = () => {};

export const openNewVersion: typeof onPhones.openNewVersion = () => window.location.reload();
