import { useReducer } from 'react';

const toggled = (isVisible: boolean, next?: unknown) =>
  typeof next === 'boolean' ? next : !isVisible;

/** A shown-or-hidden flag. The operation sets it when given a boolean and flips it otherwise, so it can stand as a press handler. */
export function useVisibilityToggle(initiallyVisible = false) {
  const [isVisible, onToggleVisibility] = useReducer(toggled, initiallyVisible);
  return { isVisible, onToggleVisibility };
}
