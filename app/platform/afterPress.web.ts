import type { afterPress as onPhones } from './afterPress';

// A mouse blurs a field on mousedown, but the click only follows with mouseup on the same button.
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
