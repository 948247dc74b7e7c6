import { createContext, use, type ComponentProps } from 'react';
import { Text as NativeText } from 'react-native';

import { uiTheme } from '@/theme/uiTheme';

const InsideText = createContext(false);

/**
 * The text component of the whole app. Inside another text it inherits that one's style, as in
 * React Native.
 */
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
