/** Gestures only work inside this: it wraps the app and each window above it. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
