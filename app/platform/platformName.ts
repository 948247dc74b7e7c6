import { Platform } from 'react-native';

/** For values that name the platform; where the app does things differently there are two files. */
export const platformName = Platform.OS;
