import { fontsLoaded } from '@/components/controls/useAppFonts';
import '@/platform/afterPress'; // listens from the first press on
import '@/platform/idleCallback'; // before anything keeps the browser's own
import { onceInForeground } from '@/platform/onceInForeground';
import '@/platform/phoneFrame'; // before anything asks for the window's size
import '@/platform/scrollAnchoring';
import '@/platform/secondTap';

import 'expo'; // before the rest: it lets code be loaded later on, and gives phones what only browsers have

import { AppRegistry } from 'react-native';

import { openApp } from './App';

const open = process.env.EXPO_PUBLIC_CATALOGUE
  ? // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would put it into every build
    () => (require('./catalogue/Catalogue') as typeof import('./catalogue/Catalogue')).Catalogue
  : openApp;

AppRegistry.registerComponent('Vemora', onceInForeground(open));
if (typeof document !== 'undefined') {
  // Drawn once, with all that is known by then.
  void fontsLoaded.then(() =>
    AppRegistry.runApplication('Vemora', { rootTag: document.getElementById('root') })
  );
}
