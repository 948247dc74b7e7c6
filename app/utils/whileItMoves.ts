const PATIENCE = 30_000; // ms

/** For transfers of any length: gives up on one that has made no progress for a while. */
export async function whileItMoves<Result>(
  transfer: (onProgress: () => void, signal: AbortSignal) => Promise<Result>
) {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const onProgress = () => {
    clearTimeout(timer);
    timer = setTimeout(() => controller.abort(), PATIENCE);
  };
  onProgress();
  try {
    return await transfer(onProgress, controller.signal);
  } finally {
    clearTimeout(timer);
  }
}
