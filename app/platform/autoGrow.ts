import type { Ref } from 'react';
import type { TextInput, TextStyle } from 'react-native';

/** For a text field that is as high as what is written in it. Phones do so by themselves. */
export const autoGrow: TextStyle = {};

/** Where the style doesn't do it. The result is the field's own `ref`. */
export const useAutoGrow = (
  ref: Ref<TextInput> | undefined,
  _grows: boolean,
  _text: string | undefined
) => ref;
