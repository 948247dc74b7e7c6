/**
 * Pages and pop-ups come and go at once in a browser. The second tap of a double one is still meant
 * for what stood there at the first, and must not press what has come in its place.
 */
let pressed: Element | null = null;

const isGone = (button: Element | null) => button?.getClientRects().length === 0;

function keepFromOthers(event: MouseEvent) {
  if (event.detail > 1 && isGone(pressed)) {
    event.preventDefault();
    event.stopImmediatePropagation();
  }
  if (event.type === 'click' && event.target instanceof Element) {
    pressed = event.target.closest('[tabindex]');
  }
}
window.addEventListener('mousedown', keepFromOthers, true);
window.addEventListener('click', keepFromOthers, true);

/** Nor is a finger that comes up after a long press a tap on the menu that has opened meanwhile. */
const openOverlays = () => [...document.querySelectorAll('[aria-modal]')];
let openBefore: Element[] = [];
function keepFromMenu(event: TouchEvent) {
  if (openOverlays().some((overlay) => !openBefore.includes(overlay))) event.preventDefault();
}
window.addEventListener('touchstart', () => (openBefore = openOverlays()), true);
window.addEventListener('touchend', keepFromMenu, { capture: true, passive: false });
