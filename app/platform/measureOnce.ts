import type { ComponentProps } from 'react';
import type { Text } from 'react-native';

type Props = Pick<ComponentProps<typeof Text>, 'onLayout'>;

/** Props for a text or row whose height something else needs before it renders. */
export const measureOnce = (onHeight: (height: number) => void): Props => ({
  onLayout: ({ nativeEvent }) => onHeight(nativeEvent.layout.height),
});
