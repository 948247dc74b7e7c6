/** How many screens of a list with pictures stay drawn: those in sight and two on either side, for memory's sake. */
export const screensKept = 5;
