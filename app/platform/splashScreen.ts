import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/**
 * Keeps the splash screen visible until `hideSplashScreen`. Has to run in the code that loads
 * first.
 */
export function keepSplashScreen() {
  setOptions({ fade: true, duration: 250 });
  preventAutoHideAsync().catch(() => {}); // it is hidden already
}

export const hideSplashScreen = () => {
  hideAsync().catch(() => {});
};
