import { useReducer } from 'react';

const toggled = (isVisible: boolean, next?: unknown) =>
  typeof next === 'boolean' ? next : !isVisible;

/**
 * Whether something is visible. `onToggleVisibility` takes a boolean; anything else, such as a
 * press event, flips the state.
 */
export function useVisibilityToggle(initiallyVisible = false) {
  const [isVisible, onToggleVisibility] = useReducer(toggled, initiallyVisible);
  return { isVisible, onToggleVisibility };
}
