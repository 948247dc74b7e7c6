import type { measureOnce as onPhones } from './measureOnce';

/** Before the browser draws, if it will: a frame later what stands below would move. */
export const measureOnce = ((onHeight) => ({
  ref: (text: unknown) => {
    const { offsetHeight = 0 } = (text ?? {}) as Partial<HTMLElement>;
    if (offsetHeight > 0) onHeight(offsetHeight);
  },
  onLayout: ({ nativeEvent }) => onHeight(nativeEvent.layout.height), // once it comes into sight
})) as typeof onPhones;
