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
// extra entry ahead.
const STEP = 'step';
function takeStep() {
  if (window.history.state !== STEP) window.history.pushState(STEP, '');
}
takeStep();
window.addEventListener('popstate', () => {
  const isTaken = askOverlay() || listeners.some((listener) => listener());
  if (!isTaken) window.history.back();
  setTimeout(takeStep, isTaken ? 0 : 500); // there may be no page before this one
});
