import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { TextInput, TextStyle } from 'react-native';

import type { useAutoGrow as onPhones } from './autoGrow';

export const autoGrow = {
  fieldSizing: 'content',
  scrollPaddingBottom: '10px', // or the line being written touches the edge
} as TextStyle;

export const useAutoGrow = ((ref, grows, text) => {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput, []);
  useLayoutEffect(() => {
    if (grows) fitHeight(field.current as unknown as HTMLTextAreaElement);
  }, [grows, text]);
  return field;
}) as typeof onPhones;

/** Safari doesn't know `field-sizing` and would always show two rows. */
function fitHeight(field: HTMLTextAreaElement) {
  if (getComputedStyle(field).getPropertyValue('field-sizing') === 'content') return;
  field.style.height = '0'; // or it would never shrink
  field.style.height = `${field.scrollHeight}px`;
}
