import type { ImageRequireSource } from 'react-native';

/**
 * Loads one of the app's own pictures, so that it is there offline. Phones have them all in the
 * bundle.
 */
export const fetchPicture: (picture: ImageRequireSource) => void = () => {};
