import type { Ref } from 'react';
import type { TextInput, TextStyle } from 'react-native';

/** Makes a text field as high as its text. Phones do so by default. */
export const autoGrow: TextStyle = {};

/** For browsers that don't know the style. `ref` is the field's own ref. */
export const useAutoGrow = (
  ref: Ref<TextInput> | undefined,
  _grows: boolean,
  _text: string | undefined
) => ref;
