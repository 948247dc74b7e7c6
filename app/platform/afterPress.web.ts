import type { afterPress as onPhones } from './afterPress';

// A mouse takes the focus away when it goes down, and presses when it comes up on the same button.
let isDown = false;
let waiting: (() => void)[] = [];

window.addEventListener('mousedown', () => (isDown = true), true);
const end = () =>
  setTimeout(() => {
    isDown = false;
    waiting.forEach((goOn) => goOn());
    waiting = [];
  });
window.addEventListener('mouseup', end, true);
window.addEventListener('dragend', end, true);

export const afterPress: typeof onPhones = () =>
  new Promise((resolve) => {
    if (isDown) waiting.push(resolve);
    else resolve();
  });
