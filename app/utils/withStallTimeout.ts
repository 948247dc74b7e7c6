const PATIENCE = 30; // s

let steps = 0; // forward, of all transfers

/**
 * For transfers of any length: gives up on one when nothing has moved for a while, neither it nor any
 * other that shares the line. Seconds are counted one by one: those in which the system lets the app
 * sleep don't count.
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
