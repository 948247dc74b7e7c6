let tell = () => {};

/**
 * Resolves when the first screen has rendered. Whatever can wait for this does, so that it renders
 * sooner.
 */
export const firstScreenRendered = new Promise<void>((resolve) => {
  tell = resolve;
});

/** To be called in an effect of the first screen. */
export const markFirstScreenRendered = () => void setTimeout(tell);
