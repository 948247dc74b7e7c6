import type { ImageRequireSource } from 'react-native';

/** Has a picture of the app's own there for a time without a connection; phones have all of them. */
export const fetchPicture: (picture: ImageRequireSource) => void = () => {};
