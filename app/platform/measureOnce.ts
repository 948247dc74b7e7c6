import type { ComponentProps } from 'react';
import type { Text } from 'react-native';

type Props = Pick<ComponentProps<typeof Text>, 'onLayout'>;

/** What to give a text that tells its height and then goes. */
export const measureOnce = (onHeight: (height: number) => void): Props => ({
  onLayout: ({ nativeEvent }) => onHeight(nativeEvent.layout.height),
});
