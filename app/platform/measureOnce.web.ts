import type { measureOnce as onPhones } from './measureOnce';

/** Before the browser draws, if it will: a frame later what stands below would move. */
export const measureOnce = ((onHeight) => ({
  ref: (text: unknown) => {
    const { offsetHeight = 0 } = (text ?? {}) as Partial<HTMLElement>;
    if (offsetHeight > 0) onHeight(offsetHeight);
  },
  // Once it comes into sight; while another page covers it there is no height.
  onLayout({ nativeEvent: { layout } }) {
    if (layout.height > 0) onHeight(layout.height);
  },
})) as typeof onPhones;
