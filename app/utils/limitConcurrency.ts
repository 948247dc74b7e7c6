/** Runs an async function for at most this many calls at a time. Further calls wait. */
export function limitConcurrency<Args extends unknown[], Result>(
  count: number,
  work: (...args: Args) => Promise<Result>
) {
  let free = count;
  const waiting: (() => void)[] = [];
  return async (...args: Args) => {
    if (free > 0) free -= 1;
    else await new Promise<void>((start) => waiting.push(start));
    try {
      return await work(...args);
    } finally {
      const next = waiting.shift();
      if (next) next();
      else free += 1;
    }
  };
}
