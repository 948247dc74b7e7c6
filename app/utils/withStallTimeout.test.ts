/*
 * Runs two transfers side by side on fake timers to show that progress of one also keeps the other
 * alive, and that both are cancelled once neither moves.
 */
import { withStallTimeout } from './withStallTimeout';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A transfer that makes progress when the test calls `move`. */
function transfer() {
  let move = () => {};
  const end = withStallTimeout(
    (onProgress, signal) =>
      new Promise<string>((done) => {
        move = onProgress;
        // Abort is the only way this transfer ends, so an empty `result` means that it is still
        // running.
        signal.addEventListener('abort', () => done('aborted'));
      })
  );
  const state = { move: () => move(), result: '' };
  void end.then((result) => (state.result = result));
  return state;
}

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

test('gives up only after a time without progress', async () => {
  const [slow, waiting] = [transfer(), transfer()];
  for (let minute = 0; minute < 5; minute += 1) {
    await seconds(25);
    slow.move();
  }
  // The last move came at 125 s, so at 150 s the quiet time is still under 30 s; ten more seconds
  // exceed it.
  await seconds(25);
  expect([slow.result, waiting.result]).toEqual(['', '']);
  await seconds(10);
  expect([slow.result, waiting.result]).toEqual(['aborted', 'aborted']);
});
