import { AppRegistry } from 'react-native';

import { App } from './App';

AppRegistry.registerComponent('Vemora', () => App);
if (typeof document !== 'undefined') {
  AppRegistry.runApplication('Vemora', { rootTag: document.getElementById('root') });
}
