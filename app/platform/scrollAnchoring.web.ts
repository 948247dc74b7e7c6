/**
 * Keeps what the user reads in place while newer messages or comments come below it. Other browsers
 * do so by themselves, Safari doesn't. Only for inverted lists, where the first row is the lowest.
 */
function keepInPlace(list: HTMLElement) {
  let row: Element | undefined;
  let below = 0; // points from the row to the list's lower end

  const isCovered = () => list.clientHeight === 0; // by another page
  const measure = () => {
    const [content] = list.children;
    if (!row || !content) return 0;
    return content.getBoundingClientRect().bottom - row.getBoundingClientRect().bottom;
  };
  const choose = () => {
    if (isCovered()) return;
    row = lowestVisible(list, list.getBoundingClientRect().bottom);
    below = measure();
  };
  const adjust = () => {
    if (isCovered()) return;
    if (!row?.isConnected) return choose();
    const before = below;
    below = measure();
    if (below !== before && list.scrollTop > 0) list.scrollTop += below - before;
  };
  new MutationObserver(adjust).observe(list, { childList: true, subtree: true });
  return choose;
}

/** The first element that isn't cut off at the lower edge, or else the first that is visible. */
function lowestVisible(parent: Element, edge: number): Element | undefined {
  for (const child of parent.children) {
    const { top, bottom, height } = child.getBoundingClientRect();
    if (height === 0 || top >= edge) continue;
    return bottom <= edge ? child : (lowestVisible(child, edge) ?? child);
  }
  return undefined;
}

const isInverted = (element: Element) => new DOMMatrix(getComputedStyle(element).transform).d < 0;

if (!CSS.supports('overflow-anchor', 'auto')) {
  const known = new WeakMap<Element, () => void>();
  const onScroll = ({ target }: Event) => {
    if (!(target instanceof HTMLElement)) return;
    const choose = known.get(target) ?? (isInverted(target) ? keepInPlace(target) : () => {});
    known.set(target, choose);
    choose();
  };
  window.addEventListener('scroll', onScroll, { capture: true, passive: true });
}
