const PATIENCE = 30; // s

let steps = 0; // the progress of all uploads

/**
 * A timeout for uploads of any size: it cancels one when no data has moved for a while, neither its
 * own nor that of another upload on the same line. Seconds are counted by a timer, because the
 * clock goes on while the system suspends the app.
 */
export async function withStallTimeout<Result>(
  transfer: (onProgress: () => void, signal: AbortSignal) => Promise<Result>
) {
  const controller = new AbortController();
  let seen = steps;
  let quiet = 0;
  const timer = setInterval(() => {
    quiet = steps === seen ? quiet + 1 : 0;
    seen = steps;
    if (quiet >= PATIENCE) controller.abort();
  }, 1000);
  const onProgress = () => {
    steps += 1;
  };
  try {
    return await transfer(onProgress, controller.signal);
  } finally {
    clearInterval(timer);
  }
}
