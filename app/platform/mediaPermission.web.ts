import type { requestMediaPermission as onPhones } from './mediaPermission';

/** A browser shows the app only what the user has chosen. */
export const requestMediaPermission: typeof onPhones = async () => true;
