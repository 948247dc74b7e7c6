import type { onSystemBack as onPhones } from './systemBack';

const listeners: (() => boolean)[] = [];

/** The browser's Back button: asks the listener that came last first, as phones do. */
export const onSystemBack: typeof onPhones = (listener) => {
  listeners.unshift(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
};

/** An open overlay takes the key as a wish to close it, and is asked before all others. */
function askOverlay() {
  const isOpen = document.querySelector('body > :not(#root) [aria-modal]') !== null;
  if (isOpen) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return isOpen;
}

// Going back stays in the page, and is told to it, only while the page has a step of its own ahead.
const STEP = 'step';
function takeStep() {
  if (window.history.state !== STEP) window.history.pushState(STEP, '');
}
takeStep();
window.addEventListener('popstate', () => {
  const isTaken = askOverlay() || listeners.some((listener) => listener());
  if (!isTaken) window.history.back();
  setTimeout(takeStep, isTaken ? 0 : 500); // nothing may lie behind the page
});
