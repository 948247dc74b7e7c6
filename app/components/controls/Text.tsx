import { createContext, use, type ComponentProps } from 'react';
import { Text as NativeText } from 'react-native';

import { uiTheme } from '@/theme/uiTheme';

const InsideText = createContext(false);

/** Every text of the app. One inside another takes the outer one's look, as the platform has it. */
export function Text({ style, children, ...props }: ComponentProps<typeof NativeText>) {
  const isInside = use(InsideText);
  const mayHoldTexts = typeof children !== 'string' && !isInside;
  return (
    <NativeText
      {...props}
      allowFontScaling={false}
      style={isInside ? style : [uiTheme.text, style]}>
      {mayHoldTexts ? <InsideText value>{children}</InsideText> : children}
    </NativeText>
  );
}
