/**
 * Browsers change pages without a transition. The second tap of a double tap would press whatever
 * has appeared below the finger, so it is dropped.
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

/** Also drops the click at the end of a long press that has opened a menu. */
const openOverlays = () => [...document.querySelectorAll('[aria-modal]')];
let openBefore: Element[] = [];
function keepFromMenu(event: TouchEvent) {
  if (openOverlays().some((overlay) => !openBefore.includes(overlay))) event.preventDefault();
}
window.addEventListener('touchstart', () => (openBefore = openOverlays()), true);
window.addEventListener('touchend', keepFromMenu, { capture: true, passive: false });
