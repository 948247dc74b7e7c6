import type { ViewProps } from 'react-native';

/** For what stands around a text field: its buttons leave the cursor in it, as phones have it anyway. */
export const keepFocus: ViewProps = {};
