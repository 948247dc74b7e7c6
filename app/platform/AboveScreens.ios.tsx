/** Content that no screen may cover; screens shown as modals would, so it gets a window of its own. */
export { FullWindowOverlay as AboveScreens } from 'react-native-screens';
