/*
 * Cancels the default action of a mousedown, which would move the focus, except on text fields,
 * which need it.
 */
import type { ViewProps } from 'react-native';

const isText = (target: EventTarget | null) =>
  target instanceof Element && target.matches('input, textarea');

export const keepFocus = {
  onMouseDown(event: MouseEvent) {
    if (!isText(event.target)) event.preventDefault();
  },
} as ViewProps;
