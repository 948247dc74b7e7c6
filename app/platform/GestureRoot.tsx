/** Belongs around everything in which something can be dragged: the app, and each window above it. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
