import type { ComponentProps } from 'react';
import type { Text } from 'react-native';

type Props = Pick<ComponentProps<typeof Text>, 'onTextLayout'>;

/** Props for a text that reports its lines as they were laid out. */
export const useTextLines = (onLines: (lines: string[]) => void): Props => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text }) => text)),
});
