import type { onSystemBack as onPhones } from './systemBack';

const listeners: (() => boolean)[] = [];

/** The browser's back button. The newest listener is called first, as on phones. */
export const onSystemBack: typeof onPhones = (listener) => {
  listeners.unshift(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
};

/** An open overlay is asked first: it closes on Escape. */
function askOverlay() {
  const isOpen = document.querySelector('body > :not(#root) [aria-modal]') !== null;
  if (isOpen) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return isOpen;
}

// A browser only tells the page about a step back within its own history, so there is always one
// extra entry ahead. It is added when the user first presses something, and stays: browsers skip
// entries that a page has added by itself, and Back would leave the app.
const STEP = 'step';
function takeStep() {
  const isTouched = navigator.userActivation?.hasBeenActive !== false; // not yet by Ctrl alone
  if (isTouched && window.history.state !== STEP) window.history.pushState(STEP, '');
}
window.addEventListener('click', takeStep, true);
window.addEventListener('keydown', takeStep, true);
window.addEventListener('popstate', ({ state }) => {
  if (state === STEP) return;
  const isTaken = askOverlay() || listeners.some((listener) => listener());
  window.history.go(isTaken ? 1 : -1);
});
