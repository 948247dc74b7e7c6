import type { ComponentProps } from 'react';
import type { Text } from 'react-native';

type Props = Pick<ComponentProps<typeof Text>, 'onLayout'>;

/** What to give a text or a row whose height must be known before something is drawn by it. */
export const measureOnce = (onHeight: (height: number) => void): Props => ({
  onLayout: ({ nativeEvent }) => onHeight(nativeEvent.layout.height),
});
