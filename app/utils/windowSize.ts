import { Dimensions } from 'react-native';

/** The window's size when the app starts; for a size that follows the window use useWindowDimensions. */
export const { width: windowWidth, height: windowHeight } = Dimensions.get('window');
