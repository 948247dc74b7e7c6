import type * as onPhones from './splashScreen';

// The splash screen is part of index.html, which shows before any script.
export const keepSplashScreen: typeof onPhones.keepSplashScreen = () => {};

export const hideSplashScreen: typeof onPhones.hideSplashScreen = () => {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.addEventListener('transitionend', () => splash.remove());
  splash.style.opacity = '0';
};
