import type * as onPhones from './locale';

/**
 * The library is slow here, because it also looks up number formats. `Intl.Locale` would throw in a
 * browser whose language is "C", as on Linux without a locale.
 */
export const getDeviceRegion: typeof onPhones.getDeviceRegion = () =>
  /-([A-Z]{2})\b/.exec(navigator.language)?.[1]?.toLowerCase() ?? '';
