import type { measureOnce as onPhones } from './measureOnce';

/** Before the browser draws: a frame later what stands below would move. */
export const measureOnce = ((onHeight) => ({
  ref: (text: unknown) => {
    if (text) onHeight((text as HTMLElement).offsetHeight);
  },
})) as typeof onPhones;
