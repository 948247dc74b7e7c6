import type { onSystemBack as onPhones } from './systemBack';

/** A browser's back action belongs to its pages. */
export const onSystemBack: typeof onPhones = () => () => {};
