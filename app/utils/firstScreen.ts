let tell = () => {};

/** Done when the first screen is drawn; what can wait for that does, so that it is there sooner. */
export const firstScreen = new Promise<void>((resolve) => {
  tell = resolve;
});

/** For an effect of the first screen. */
export const tellFirstScreen = () => void setTimeout(tell);
