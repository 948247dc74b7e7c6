import type { measureOnce as onPhones } from './measureOnce';

/** Measures before the browser paints if possible: a frame later the content below would move. */
export const measureOnce = ((onHeight) => ({
  ref: (text: unknown) => {
    const { offsetHeight = 0 } = (text ?? {}) as Partial<HTMLElement>;
    if (offsetHeight > 0) onHeight(offsetHeight);
  },
  // Called again when it becomes visible: below another page it has no height.
  onLayout({ nativeEvent: { layout } }) {
    if (layout.height > 0) onHeight(layout.height);
  },
})) as typeof onPhones;
