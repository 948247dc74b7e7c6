/** What the home feed shows, newest first, and with it the age of every recipe and post. */
import type { Sample } from '../stored';

type Kind = 'recipe' | 'review' | 'live_streaming';
type Entry = readonly [Kind, number];

const ROWS = 90;
const POSTS = 50;

/** Five of these have a video: recipes 55, 1, 123 and 12, and post 13. */
const top: Entry[] = [
  ['recipe', 55],
  ['review', 7],
  ['recipe', 1],
  ['review', 14],
  ['review', 13],
  ['live_streaming', 6],
  ['recipe', 123],
  ['review', 15],
  ['recipe', 12],
  ['review', 12],
  ['review', 22],
  ['recipe', 9],
];

const further = new Map<number, Entry>([
  [27, ['live_streaming', 12]],
  [48, ['live_streaming', 13]],
  [71, ['live_streaming', 14]],
]);

function lineUp(): Entry[] {
  const isNew = ([kind, id]: Entry) => !top.some((entry) => entry[0] === kind && entry[1] === id);
  const ids = (count: number) => Array.from({ length: count }, (_, index) => index + 1);
  const posts = ids(POSTS).map((id): Entry => ['review', (id * 19) % (POSTS + 1) || id]);
  const recipes = ids(140)
    .map((id): Entry => ['recipe', (id * 37) % 141])
    .filter(([, id]) => id !== 30);
  const waiting = { posts: posts.filter(isNew), recipes: recipes.filter(isNew) };
  const rows = [...top];
  while (rows.length < ROWS) {
    const next =
      further.get(rows.length) ??
      (rows.length % 9 < 5 ? waiting.posts.shift() : undefined) ??
      waiting.recipes.shift();
    if (next) rows.push(next);
  }
  return [...rows, ...waiting.posts, ...waiting.recipes];
}

const line = lineUp();

/** Minutes since it was published: some are fresh, the oldest is from half a year ago. */
export function ageOf(kind: Kind, id: number): number {
  const place = line.findIndex((entry) => entry[0] === kind && entry[1] === id);
  return 12 + place * 35 + place * place * 6;
}

export const feed = (): Sample['feed'] =>
  line.slice(0, ROWS).map(([kind, id], index) => ({
    id: ROWS - index,
    review_id: null,
    recipe_id: null,
    live_streaming_id: null,
    [`${kind}_id`]: id,
  }));
