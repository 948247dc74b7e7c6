import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** Keeps the splash screen until `hideSplashScreen`; belongs into the code that loads first. */
export function keepSplashScreen() {
  setOptions({ fade: true, duration: 250 });
  preventAutoHideAsync().catch(() => {}); // it is gone already
}

export const hideSplashScreen = () => {
  hideAsync().catch(() => {});
};
