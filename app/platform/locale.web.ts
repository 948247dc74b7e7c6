import type * as onPhones from './locale';

/** The library also works out how numbers are written, which holds up the start. */
export const getDeviceRegion: typeof onPhones.getDeviceRegion = () =>
  new Intl.Locale(navigator.language).region?.toLowerCase() ?? '';
