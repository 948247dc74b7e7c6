import { Platform } from 'react-native';

/** For values that name the platform. Different behaviour belongs into `.web` and `.ios` files. */
export const platformName = Platform.OS;
