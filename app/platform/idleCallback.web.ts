/**
 * Lists draw their next rows when the browser has nothing else to do, and it may have no such moment
 * for as long as somebody scrolls. It takes one now, soon enough for nobody to see the end.
 */
const wait = window.requestIdleCallback;
const LONGEST = 50; // ms

if (wait) {
  window.requestIdleCallback = (work, options) => wait(work, { timeout: LONGEST, ...options });
}
