import type * as onPhones from './splashScreen';

// A browser shows the empty page until the first screen is there.
export const keepSplashScreen: typeof onPhones.keepSplashScreen = () => {};
export const hideSplashScreen: typeof onPhones.hideSplashScreen = () => {};
