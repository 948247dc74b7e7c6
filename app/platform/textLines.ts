import type { ComponentProps } from 'react';
import type { Text } from 'react-native';

type Props = Pick<ComponentProps<typeof Text>, 'onTextLayout'>;

/** What to give a text that shall tell the lines it takes, each with its words. */
export const useTextLines = (onLines: (lines: string[]) => void): Props => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text }) => text)),
});
