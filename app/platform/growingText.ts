import type { TextStyle } from 'react-native';

/** For a text field that is as high as what is typed into it. Phones do so by themselves. */
export const growingText: TextStyle = {};
