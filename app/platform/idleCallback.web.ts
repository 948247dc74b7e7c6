/**
 * A FlatList renders its next rows in `requestIdleCallback`. While the user scrolls a browser is
 * never idle, and the list would end in white. With a timeout the callback runs in time.
 */
const wait = window.requestIdleCallback;
const LONGEST = 50; // ms

if (wait) {
  window.requestIdleCallback = (work, options) => wait(work, { timeout: LONGEST, ...options });
}
