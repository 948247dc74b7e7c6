/** A browser forgets pictures that are out of sight by itself, and drawing rows anew costs it frames. */
export const screensKept = 1000;
