/** A vector animation (Lottie): leaves and petals rain over the screen once, in four seconds. */
import { chance } from './sheet';

/**
 * The leaves start and end 30 outside this area, so their path follows any change of these two
 * sizes.
 */
const WIDTH = 375;
const HEIGHT = 812;
/**
 * At 30 frames a second this is four seconds. A leaf starts at frame 60 at the latest and falls
 * for 60 frames, so the last one is gone by frame 120. A later start or a longer fall needs a
 * larger number here.
 */
const FRAMES = 120;

const colours = [
  [0.98, 0.45, 0.41],
  [0.96, 0.72, 0.36],
  [0.37, 0.66, 0.6],
  [1, 0.88, 0.6],
  [0.85, 0.46, 0.6],
];

const still = (value: number | number[]) => ({ a: 0, k: value });
/**
 * Two keyframes with easing between them: the change begins slowly and settles slowly. Values are
 * arrays even for a single number such as the angle.
 */
const moving = (start: number, from: number[], end: number, to: number[]) => ({
  a: 1,
  k: [
    { t: start, s: from, i: { x: [0.8], y: [1] }, o: { x: [0.2], y: [0] } },
    { t: end, s: to },
  ],
});

export function shower(): Buffer {
  // The fixed seed makes every call return the same animation. Each leaf takes its numbers in turn
  // from this one sequence, so an added or moved call of random changes the leaves after it too.
  const random = chance('shower');
  const layers = Array.from({ length: 24 }, (_, index) => {
    const size = 9 + random() * 10;
    const start = Math.round(random() * 60);
    const end = start + 60;
    const x = random() * WIDTH;
    const turn = random() * 360;
    // Handles are relative to their corner. They lie flat at the upper and lower corners, which
    // rounds those, and are zero at the left and right, which leaves the tips pointed.
    const soft = size * 0.4;
    const leaf = {
      c: true,
      v: [[-size, 0], [0, -size / 2], [size, 0], [0, size / 2]], // prettier-ignore
      i: [[0, 0], [-soft, 0], [0, 0], [soft, 0]], // prettier-ignore
      o: [[0, 0], [soft, 0], [0, 0], [-soft, 0]], // prettier-ignore
    };
    // The layer exists only while it falls. A tip is less than 19 from the middle, so at -30 and
    // HEIGHT + 30 the leaf is wholly out of sight and doesn't pop in or out.
    return {
      ty: 4,
      ind: index + 1,
      ip: start,
      op: end,
      st: 0,
      ks: {
        o: still(90),
        r: moving(start, [turn], end, [turn + 260]),
        p: moving(start, [x, -30], end, [x + random() * 90 - 45, HEIGHT + 30]),
        a: still([0, 0]),
        s: still([100, 100]),
      },
      shapes: [
        {
          ty: 'gr',
          it: [
            { ty: 'sh', ks: { a: 0, k: leaf } },
            { ty: 'fl', c: still([...(colours[index % 5] ?? []), 1]), o: still(100) },
            { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) }, // prettier-ignore
          ],
        },
      ],
    };
  });
  const animation = {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: FRAMES,
    w: WIDTH,
    h: HEIGHT,
    assets: [],
    layers,
  };
  return Buffer.from(JSON.stringify(animation));
}
