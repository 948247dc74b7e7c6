import type { openAppSettings as onPhones } from './appSettings';

/** A page can't open the browser's settings. */
export const openAppSettings: typeof onPhones = async () => {
  throw new Error('Only the user can open them');
};
