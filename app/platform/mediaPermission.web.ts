import type { requestMediaPermission as onPhones } from './mediaPermission';

/** A browser only gives the app what the user has chosen. */
export const requestMediaPermission: typeof onPhones = async () => true;
