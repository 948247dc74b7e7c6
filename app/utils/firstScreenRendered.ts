let tell = () => {};

/** Done when the first screen is drawn; what can wait for that does, so that it is there sooner. */
export const firstScreenRendered = new Promise<void>((resolve) => {
  tell = resolve;
});

/** For an effect of the first screen. */
export const markFirstScreenRendered = () => void setTimeout(tell);
