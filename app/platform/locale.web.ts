import type * as onPhones from './locale';

/**
 * The library also works out how numbers are written, which holds up the start. `Intl.Locale` would
 * throw in a browser whose language is "C", as on a Linux without any.
 */
export const getDeviceRegion: typeof onPhones.getDeviceRegion = () =>
  /-([A-Z]{2})\b/.exec(navigator.language)?.[1]?.toLowerCase() ?? '';
